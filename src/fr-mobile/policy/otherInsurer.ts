import { SurcomplementairePeriodType } from '@/api-sdk/fr/enums/members'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'

/** Another insurer pays for this person before Kivo does. */
export const isInsuredElsewhereFirst = ({
  surcomplementaireStatusToDisplay: status,
}: Pick<Beneficiary, 'surcomplementaireStatusToDisplay'>) =>
  status === SurcomplementairePeriodType.Surcomplementaire
