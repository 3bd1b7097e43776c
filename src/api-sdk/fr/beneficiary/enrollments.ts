import { mutation, orElse, query, url, type Api, type Id } from '../../core'
import { sendAndCheck } from '../../core/sendAndCheck'
import type { EnrollmentType } from '../enums/members'

/** One person's entry on a policy. Its id is the beneficiary's. */
export interface Enrollment {
  id: number
  type?: EnrollmentType | null
  startDate: string
  endDate: string | null
  beneficiaryTerminationReason: string | null
  /** The person stays covered, and is paid for, until this day at least. */
  commitmentEndDate: string | null
  /** False when only support can end it. */
  isRemovable: boolean
}

export const useEnrollmentQuery = query((enrollmentId: Id) => ({
  key: ['enrollment', { enrollmentId }],
  get: url<Enrollment>`/enrollments/${enrollmentId}`,
  shape: {
    id: 'number',
    startDate: 'string',
    'endDate?': 'string',
    'beneficiaryTerminationReason?': 'string',
    'commitmentEndDate?': 'string',
    isRemovable: orElse('boolean', true),
  },
}))

export interface EnrollmentEnd {
  endDate?: string
  terminationReason?: string
}

/** Without a day and a reason it lifts the removal: both then travel as null, since an absent field changes nothing. */
export const useEndEnrollmentMutation = mutation({
  ifLost: 'settled',
  send({ enrollmentId, endDate, terminationReason }: EnrollmentEnd & { enrollmentId: Id }, { api }) {
    const path = url<Enrollment>`/enrollments/${enrollmentId}`
    const body = {
      end_date: endDate ?? null,
      beneficiary_termination_reason: terminationReason ?? null,
    }
    return sendAndCheck(
      () => api.patch(path, body),
      async () => ((await api.get(path)).endDate ?? null) === body.end_date,
    )
  },
  refresh: 'all',
  waits: true,
})

/** Gives the address of a local PDF. */
export const downloadCancellationCertificate = (api: Api, policyId: Id, userId: Id) =>
  api.fileDownload(url`/policies/${policyId}/certificat_radiation/${userId}`, { bustCache: true })
