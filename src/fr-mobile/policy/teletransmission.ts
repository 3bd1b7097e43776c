// Teletransmission: the public scheme forwards a person's care statements to Kivo by itself.
import { TeletransmissionStatus as Status } from '@/api-sdk/fr/enums/members'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { FrT } from '../typed'

const GENERAL_SCHEME = '01'
const MOST_BENEFICIARIES_FOR_SELF_SERVICE = 4

const looks = {
  activation: { color: 'blue', icon: 'Hourglass' },
  active: { color: 'positive', icon: 'RoundedCheck' },
  failed: { color: 'warning', icon: 'TriangularExclamationMark' },
  inactive: { color: 'grey', icon: 'RoundedCross' },
  noLink: { color: 'grey', icon: 'RoundedCross' },
} as const

const kinds = new Map<unknown, keyof typeof looks>([
  [Status.Pending, 'activation'],
  [Status.Transposing, 'activation'],
  [Status.Active, 'active'],
  [Status.Overlapping, 'failed'],
  [Status.UnknownBeneficiary, 'failed'],
  [Status.WrongDetail, 'failed'],
  [Status.WrongReferent, 'failed'],
  [Status.NoTeletransmission, 'inactive'],
  [Status.Cmu, 'inactive'],
  [Status.Acs, 'inactive'],
])

export function teletransmissionStatusDisplay(status: string | null | undefined, t: FrT) {
  const kind = kinds.get(status) ?? 'noLink'
  return { label: t(`frShared:teletransmissionStatusLabel.${kind}`), ...looks[kind] }
}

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
