import { query, url, type Id } from '../../core/endpoints'
import { orNull, type FieldShapes } from '../../core/shape'
import type { TeletransmissionStatus } from '../enums/members'

/** The kind of the other cover to which the public scheme also sends statements. */
export const TeletransmissionStatusOverlappingType = {
  Company: 'company',
  Individual: 'individual',
} as const
export type TeletransmissionStatusOverlappingType =
  (typeof TeletransmissionStatusOverlappingType)[keyof typeof TeletransmissionStatusOverlappingType]

export interface Teletransmission {
  status: TeletransmissionStatus
  /** The code of the person's public scheme. */
  caisseRegime?: string | null
  overlappingType?: TeletransmissionStatusOverlappingType | null
}

const teletransmissionShape: FieldShapes<Teletransmission> = {
  status: 'string',
  'caisseRegime?': 'string',
  'overlappingType?': 'string',
}

type ByInsuranceProfile<Value> = Partial<Record<Id, Value>>
type Member = { userId: Id | null | undefined }

export const useTeletransmissionStatusQuery = query(({ userId }: Member) => ({
  key: ['teletransmission_status_to_display', userId],
  // The server spells this path with one "s".
  get: url<
    ByInsuranceProfile<Teletransmission>
  >`/users/${userId}/teletransmision_status_to_display_per_insurance_profile`,
  shape: { '*': orNull(teletransmissionShape) },
  rule: 'fixed',
}))

export const useAllTeletransmissionStatusesQuery = query(({ userId }: Member) => ({
  key: ['insuranceApi.useAllTeletransmissionStatusesQuery', { userId }],
  get: url<
    ByInsuranceProfile<Teletransmission[]>
  >`/users/${userId}/all_teletransmission_status_to_display_per_insurance_profile`,
  shape: { '*': orNull([teletransmissionShape]) },
}))
