import type { ComponentProps } from 'react'
import { useWindowDimensions } from 'react-native'
import { Box, Screen } from '@/design-system'
import { useT } from '../../typed'
import { HelpSearch } from './search/HelpSearch'

/** The first page of the help center. */
export function HelpRootSectionScreenV2(content: ComponentProps<typeof HelpSearch>) {
  const t = useT()
  const { height } = useWindowDimensions()
  const title = t('app:title.help')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="pink-to-blue-header" animated height={height / 4} />
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.KeyboardAwareScrollView>
        <Screen.Title title={title} />
        <Box sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <HelpSearch {...content} />
        </Box>
      </Screen.KeyboardAwareScrollView>
    </Screen.Container>
  )
}
