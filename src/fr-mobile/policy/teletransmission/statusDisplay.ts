import { TeletransmissionStatus as Status } from '@/api-sdk/fr/enums/members'
import type { FrT } from '../../typed'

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
