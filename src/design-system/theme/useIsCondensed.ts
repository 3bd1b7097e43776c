import { useThemeConfig } from './OndrelProvider'
import type { ThemeConfig } from './themeConfig'

/** A given density holds over the theme's. */
export function useIsCondensed(density?: ThemeConfig['density']) {
  const theme = useThemeConfig()
  return (density ?? theme.density) === 'condensed'
}
