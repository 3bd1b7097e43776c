import { Box } from '../box/Box'
import { Example } from '../showcase/Example'
import { Loader, LoadingPage } from './Loader'

export default function LoaderShowcase() {
  return (
    <>
      <Example title="Sizes" row>
        {(['xs', 'sm', 'md', 'lg', 'xl'] as const).map((size) => (
          <Loader key={size} size={size} />
        ))}
        <Loader color="brand" />
      </Example>
      <Example title="In the dark theme" row dark>
        <Loader />
        <Loader color="light" />
        <Loader color="brand" />
      </Example>
      <Example title="Filling a page">
        <Box sx={{ height: '$px128', backgroundColor: 'grey50', borderRadius: '$px16' }}>
          <LoadingPage />
        </Box>
      </Example>
    </>
  )
}
