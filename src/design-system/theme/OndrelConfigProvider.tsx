import { useMemo, type ReactNode } from 'react'
import { BottomSheet } from '../overlay/BottomSheet'
import { ComponentThemeContext, defaultTheme, type ComponentThemes } from './componentTheme'
import { OndrelProvider } from './OndrelProvider'
import type { PopoverContentAdapter, ThemeOverride } from './themeConfig'

export interface OndrelConfigProviderProps {
  children?: ReactNode
  theme?: ComponentThemes
  universalTheme?: ThemeOverride
}

const popoverContentAdapter: PopoverContentAdapter = ({ content, open, setOpen }) => (
  <BottomSheet.Modal visible={open} closeButton="close" onClose={() => setOpen(false)}>
    {content}
  </BottomSheet.Modal>
)

/** Stands once at the root of an app. A subtree changes its look with a nested `OndrelProvider`. */
export function OndrelConfigProvider({
  children,
  theme = defaultTheme,
  universalTheme,
}: OndrelConfigProviderProps) {
  const override = useMemo(() => ({ popoverContentAdapter, ...universalTheme }), [universalTheme])
  return (
    <ComponentThemeContext value={theme}>
      <OndrelProvider themeOverride={override}>{children}</OndrelProvider>
    </ComponentThemeContext>
  )
}
