import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  WhoCanSeeMyCaresScreen: undefined
  WhoseCaresCanISeeScreen: undefined
  WhoCanEditChildrenIbanScreen: undefined
  WhoCanEditAddressScreen: undefined
}

export const familyPrivacy: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    WhoCanSeeMyCaresScreen: () => import('./WhoCanSeeMyCaresScreen'),
    WhoseCaresCanISeeScreen: () => import('./WhoseCaresCanISeeScreen'),
    WhoCanEditChildrenIbanScreen: () => import('./WhoCanEditBaseScreen'),
    WhoCanEditAddressScreen: () => import('./WhoCanEditBaseScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
