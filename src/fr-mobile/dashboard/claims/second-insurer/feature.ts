import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { Notification } from '@/api-sdk/fr/records/user'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { surcoLink } from './links'

/** Who is concerned. The notification holds over the id. */
export interface Concerned {
  notification?: Notification
  insuranceProfileId?: number
}

interface Named {
  /** Absent for the member. */
  beneficiaryFirstName?: string | null
}

interface Routes {
  SurcoSuspicionFlowConfirmation: Named & {
    /** An overlap of two insurers' links is solved on ameli, or by the other insurer. */
    origin: 'ss_decompte' | 'mutuelle_decompte' | 'deep_link' | 'overlapToSolve' | 'overlap'
    insuranceProfileId: number
    insurerName?: string
  }
  SurcoDeclaration: Concerned | undefined
  SurcoHelpPage: { beneficiary: Beneficiary; careEvent?: CareEventPublic }
  SurcoDeclarationPeriod: Concerned
  SurcoConfirmationModal: Concerned | undefined
  /** `isOver`: the declared period lies in the past. `startDate`: its first day, where that is to come. */
  SurcoConfirmed: Named & { isOver?: boolean; startDate?: string }
  /** `isOverlap`: the other insurer still gets the statements. */
  SurcoSuccess: Named & { isOverlap?: boolean }
}

/** "Surco": another insurer pays first, and Kivo tops up. */
export const secondInsurer: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    SurcoSuspicionFlowConfirmation: {
      load: () => import('./SurcoSuspicionScreen'),
      getId: ({ insuranceProfileId }) => String(insuranceProfileId),
    },
    SurcoDeclaration: () => import('./SurcoInformationScreen'),
    SurcoHelpPage: () => import('./SurcoHelpPageScreen'),
    // What is typed there is about one person.
    SurcoDeclarationPeriod: {
      load: () => import('./SurcoDeclarationPeriodScreen'),
      getId: ({ notification, insuranceProfileId }) =>
        String(notification?.insuranceProfileId ?? insuranceProfileId),
    },
    SurcoConfirmationModal: { load: () => import('./SurcoConfirmationModalScreen'), as: 'sheet' },
    SurcoConfirmed: () => import('./SurcoConfirmedScreen'),
    SurcoSuccess: { load: () => import('./SurcoSuccessScreen'), as: 'sheet' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [surcoLink],
}
