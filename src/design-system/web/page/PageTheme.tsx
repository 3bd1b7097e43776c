import type { ComponentProps } from 'react'
import { OndrelProvider, type OndrelProviderProps, type ThemeName } from '../../theme/OndrelProvider'
import { ContainerWidths } from '../layout/ContainerNext'
import { isHigherContrastEnabled } from './preferences'

/** The insurer's public site has a little more room. */
export const websiteThemeConfig: ComponentProps<typeof ContainerWidths>['value'] = {
  $sm: 608,
  $md: 752,
  $lg: 944,
  $xl: 1088,
  $xxl: 1280,
}

export interface PageThemeProps extends Omit<OndrelProviderProps, 'themeName'> {
  /** "system" follows what the browser's user prefers. */
  themeName?: ThemeName | 'system'
  containerWidths?: typeof websiteThemeConfig
}

/** Stands once around a page. */
export function PageTheme({
  themeName = 'system',
  containerWidths = websiteThemeConfig,
  ...rest
}: PageThemeProps) {
  const byBrowser = isHigherContrastEnabled() ? 'enhancedAccessibility' : 'default'
  return (
    <ContainerWidths value={containerWidths}>
      <OndrelProvider {...rest} themeName={themeName === 'system' ? byBrowser : themeName} />
    </ContainerWidths>
  )
}
