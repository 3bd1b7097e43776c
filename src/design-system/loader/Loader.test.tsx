import { render, screen } from '@testing-library/react-native'
import { Path } from '@/platform/Svg'
import { OndrelProvider } from '../theme/OndrelProvider'
import { darkThemeConfig } from '../theme/themes'
import { colors } from '../tokens/colors'
import { Loader } from './Loader'

test.each([
  [undefined, colors.white],
  ['brand', colors.action500],
] as const)('in the dark theme a loader of colour %s is %s, and has a name', (color, stroke) => {
  render(
    <OndrelProvider themeOverride={darkThemeConfig}>
      <Loader color={color} />
    </OndrelProvider>,
  )
  expect(screen.UNSAFE_getByType(Path).props.stroke).toBe(stroke)
  expect(screen.getByRole('progressbar', { name: /^(Loading|Chargement)$/ })).toBeOnTheScreen()
})
