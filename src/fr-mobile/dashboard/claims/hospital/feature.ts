import type { Feature } from '@/shared/common-mobile/app/feature'
import type { TextValues } from '@/foundation/texts/lookup'

/** A stay that the form can't send. Support gets it as a message instead. */
export interface UnsentPecRequest {
  isCareInThePast(): boolean
  localizedRequestMessage(t: (key: TextKey, values?: TextValues) => string): string
}

type TextKey = keyof typeof import('./texts/fr.json')

interface Routes {
  HospitalTypeOfVisitDialog: undefined
  HospitalOvernightVisitHelp: undefined
  HospitalPECRequestForm: undefined
  HospitalVisitTooSoonHelp: { pecRequest?: UnsentPecRequest } | undefined
}

export const hospital: Feature<Routes, TextKey> = {
  routes: {
    HospitalTypeOfVisitDialog: () => import('./HospitalTypeOfVisitDialogScreen'),
    HospitalOvernightVisitHelp: () => import('./HospitalOvernightVisitHelpScreen'),
    HospitalPECRequestForm: () => import('./HospitalPECRequestFormScreen'),
    HospitalVisitTooSoonHelp: () => import('./HospitalVisitTooSoonHelpScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
