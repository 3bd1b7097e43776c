import { createContext, use, useMemo, type ReactNode } from 'react'
import { MediaProvider } from '../box/media'
import { merge } from './merge'
import type { ThemeConfig, ThemeOverride } from './themeConfig'
import { accessibleThemeConfig, defaultThemeConfig } from './themes'

export type ThemeName = 'default' | 'enhancedAccessibility'

const OndrelContext = createContext({
  themeConfig: defaultThemeConfig,
  themeName: 'default' as ThemeName,
  initialized: false,
})

export interface OndrelProviderProps {
  children?: ReactNode
  themeName?: ThemeName
  /** Replaces the configuration outright. */
  theme?: ThemeConfig
  /** Is merged onto the configuration of the provider above. */
  themeOverride?: ThemeOverride
}

export function OndrelProvider({
  children,
  themeName = 'default',
  theme,
  themeOverride,
}: OndrelProviderProps) {
  const outer = use(OndrelContext)
  const base = themeName === 'enhancedAccessibility' ? accessibleThemeConfig : outer.themeConfig
  const value = useMemo(
    () => ({ themeConfig: theme ?? merge(base, themeOverride), themeName, initialized: true }),
    [theme, base, themeOverride, themeName],
  )
  return (
    <OndrelContext value={value}>
      {outer.initialized ? children : <MediaProvider>{children}</MediaProvider>}
    </OndrelContext>
  )
}

export const useThemeConfig = () => use(OndrelContext).themeConfig
export const useIsEnhancedAccessiblityTheme = () => use(OndrelContext).themeName === 'enhancedAccessibility'
