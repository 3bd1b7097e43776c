import type { ComponentProps } from 'react'
import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { neededContext } from '@/foundation/neededContext'
import type { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import type { TriageItem } from './TriageItem'

type PendingAnswer = ComponentProps<typeof PendingSection>['queries'][number]

/** What a country's "Clinic" screen provides around its `<Stack />`. */
export interface ClinicHost {
  /** The app whose professionals are listed. */
  app: string
  getItemsForTriage(): readonly TriageItem[]
  /** Without a chat, no profile offers one. */
  hasChat: boolean
  /** For a country in which the member's plan decides. */
  mayBook?(sessionType: TherapistBookingSessionType): boolean
  /** The answer that `mayBook` goes by. */
  plan?: PendingAnswer
}

export const [ClinicContext, useClinicContext] = neededContext<ClinicHost>(
  'The medical chat question context is not set',
)
