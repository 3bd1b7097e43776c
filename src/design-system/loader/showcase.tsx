import { Box } from '../box/Box'
import { Example } from '../showcase/Example'
import heartbeat from './heartbeat.json'
import { Loader, LoadingPage } from './Loader'
import { LottieView } from './LottieView'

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
      <Example title="A looping illustration">
        <LottieView source={heartbeat} size="$px64" />
      </Example>
    </>
  )
}
