import { SurcomplementairePeriodType } from '@/api-sdk/fr/enums/members'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'

type Person = Pick<Beneficiary, 'surcomplementaireStatusToDisplay'>

/** Another insurer pays for this person before Kivo does. */
export const isInsuredElsewhereFirst = ({ surcomplementaireStatusToDisplay: status }: Person) =>
  status === SurcomplementairePeriodType.Surcomplementaire

/** Nobody has told yet whether one does. */
export const mayBeInsuredElsewhereFirst = ({ surcomplementaireStatusToDisplay: status }: Person) =>
  status === SurcomplementairePeriodType.Suspicion
