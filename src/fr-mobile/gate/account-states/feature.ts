import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'

interface Routes {
  Exempted: undefined
  EndedExempted: undefined
  InvalidAccount: undefined
  TwelveMonthCommitmentInfoModal: undefined
  IBANInfoModal: undefined
  NTTInfoModal: undefined
}

const modal = (load: LoadScreen) => ({ load, as: 'modal' as const })

/** What an account without the tabs sees instead, and what its forms have to explain. */
export const accountStates: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    Exempted: () => import('./ExemptedScreen'),
    EndedExempted: () => import('./EndedExemptedScreen'),
    InvalidAccount: () => import('./InvalidAccountScreen'),
    TwelveMonthCommitmentInfoModal: modal(() => import('./info/TwelveMonthCommitmentInfoModalScreen')),
    IBANInfoModal: modal(() => import('./info/IBANInfoModalScreen')),
    NTTInfoModal: modal(() => import('./info/NTTInfoModalScreen')),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
