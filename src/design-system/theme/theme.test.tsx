import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { changeLocale } from '@/foundation/texts'
import { useT } from '../texts/useT'
import { createTheme, useComponentTheme } from './componentTheme'
import { OndrelConfigProvider } from './OndrelConfigProvider'
import {
  OndrelProvider,
  useIsEnhancedAccessiblityTheme,
  useThemeConfig,
  type OndrelProviderProps,
} from './OndrelProvider'
import { darkThemeConfig, defaultThemeConfig } from './themes'

function under(outer: OndrelProviderProps, inner: OndrelProviderProps) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <OndrelProvider {...outer}>
      <OndrelProvider {...inner}>{children}</OndrelProvider>
    </OndrelProvider>
  )
  const useBoth = () => ({ config: useThemeConfig(), isEnhanced: useIsEnhancedAccessiblityTheme() })
  return renderHook(useBoth, { wrapper }).result.current
}

const dark = { themeOverride: darkThemeConfig }

test('overrides stack key by key and leave the default as it was', () => {
  const { config } = under(dark, { themeOverride: { density: 'condensed' } })
  expect(config.density).toBe('condensed')
  expect(config.components.Loader.colors).toEqual({ light: '$grey0', dark: '$white', brand: '$indigo500' })
  expect(defaultThemeConfig.components.Loader.colors.dark).toBe('$grey700')
})

test('a whole theme replaces what is inherited and any override', () => {
  expect(under(dark, { theme: defaultThemeConfig, ...dark }).config).toBe(defaultThemeConfig)
})

test('the accessible theme drops inherited overrides, and hands on its look but not its name', () => {
  const { config, isEnhanced } = under(dark, { themeName: 'enhancedAccessibility' })
  expect(isEnhanced).toBe(true)
  expect(config.components.ANext).toMatchObject({ color: '$indigo500', textDecoration: 'underline' })
  expect(under({ themeName: 'enhancedAccessibility' }, {})).toEqual({ config, isEnhanced: false })
})

test('the button theme comes from the root provider, and is the default without one', () => {
  const theme = createTheme({ Button: { variants: { primary: { backgroundColor: 'pink' } } } })
  const wrapper = (props: { children: ReactNode }) => <OndrelConfigProvider theme={theme} {...props} />
  const usePrimary = () => useComponentTheme('Button').variants.primary
  expect(renderHook(usePrimary, { wrapper }).result.current).toMatchObject({
    backgroundColor: 'pink',
    foregroundColor: 'white',
  })
  expect(renderHook(usePrimary).result.current.backgroundColor).toBe('action500')
})

test('its own texts follow the locale, and are English in a language that it lacks', async () => {
  const { result } = renderHook(() => useT()('ondrel:Filters.clearAll'))
  expect(result.current).toBe('Clear all')
  await act(() => changeLocale('nl-BE'))
  expect(result.current).toBe('Alles wissen')
  await act(() => changeLocale('it-IT'))
  expect(result.current).toBe('Clear all')
})
