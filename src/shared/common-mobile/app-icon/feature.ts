import type { Feature } from '../app/feature'
import type { AppIconName } from './appIcons'

export interface AppIconRoutes {
  /** The icons among which the member may choose. */
  ChangeAppIconModal: { icons: AppIconName[] }
}

export type AppIconTextKey = keyof typeof import('./texts/en.json')

export const appIconChoice: Feature<AppIconRoutes, AppIconTextKey> = {
  routes: { ChangeAppIconModal: { load: () => import('./ChangeAppIconModalScreen'), as: 'sheet' } },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
