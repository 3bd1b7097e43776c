import type { ReactNode } from 'react'
import { ComponentThemeContext, defaultTheme, type ComponentThemes } from './componentTheme'
import { OndrelProvider } from './OndrelProvider'
import type { ThemeOverride } from './themeConfig'

export interface OndrelConfigProviderProps {
  children?: ReactNode
  theme?: ComponentThemes
  universalTheme?: ThemeOverride
}

/** Stands once at the root of an app. A subtree changes its look with a nested `OndrelProvider`. */
export function OndrelConfigProvider({
  children,
  theme = defaultTheme,
  universalTheme,
}: OndrelConfigProviderProps) {
  return (
    <ComponentThemeContext value={theme}>
      <OndrelProvider themeOverride={universalTheme}>{children}</OndrelProvider>
    </ComponentThemeContext>
  )
}
