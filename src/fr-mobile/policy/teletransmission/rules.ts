// Teletransmission: the public scheme forwards a person's care statements to Kivo by itself.
import { TeletransmissionStatus as Status } from '@/api-sdk/fr/enums/members'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'

const GENERAL_SCHEME = '01'
const MOST_BENEFICIARIES_FOR_SELF_SERVICE = 4

export const isRegimeGeneral = (caisseRegime: string | null | undefined) => caisseRegime === GENERAL_SCHEME

/** Whether the member can end an overlap with another insurer on the public fund's own site. */
export const isEligibleToAmeliOverlappingFeature = (
  overlapping: { caisseRegime?: string | null },
  beneficiaries: readonly unknown[],
) => isRegimeGeneral(overlapping.caisseRegime) && beneficiaries.length <= MOST_BENEFICIARIES_FOR_SELF_SERVICE

export const shouldDisplayStatusAlert = (
  beneficiary: Pick<Beneficiary, 'internalisedTeletransmissionStatusesBySsn'>,
) =>
  Object.values(beneficiary.internalisedTeletransmissionStatusesBySsn ?? {}).some(
    ({ status }) => status === Status.Overlapping || status === Status.UnknownBeneficiary,
  )
