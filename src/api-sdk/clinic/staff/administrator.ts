// What the clinic's administrators ask of the booking service. No screen of the member app calls it, and
// nothing of it is saved, since it is about other people.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'
import type { TherapyCredits } from '../bookingRecords'
import { sessionShape } from '../bookingSessions'
import { allAfterSuccess } from '../keys'
import { UPCOMING_SESSIONS_KEY } from './professional'
import type { Expert, StaffSession } from './records'

interface Member {
  appId: string
  appUserId: Id | undefined
}
interface OneSession {
  sessionId: string
}

export const useExpertForAdmin = query((id: Id) => ({
  key: ['useExpertForAdmin', id],
  get: url<Expert>`/clinic/admin/booking/experts/${id}`,
  shape: { id: 'string' },
  saved: false,
}))

/** It lies under the professional's own key, so that a reported incident refreshes it too. */
export const useGetTherapistSessionsForAdminQuery = query((id: Id) => ({
  key: [UPCOMING_SESSIONS_KEY, id],
  get: url<StaffSession[]>`/clinic/admin/booking/experts/${id}/calendar`,
  shape: [sessionShape],
  saved: false,
}))

export const useGetMemberSessionsForAdminQuery = query(({ appId, appUserId }: Member) => ({
  key: ['useGetMemberSessionsForAdmin', appId, appUserId],
  get: url<StaffSession[]>`/clinic/admin/booking/users/sessions?app_id=${appId}&app_user_id=${appUserId}`,
  shape: [sessionShape],
  saved: false,
}))

export const useUserCreditsStatsThisYearForAdminQuery = query(({ appId, appUserId }: Member) => ({
  key: ['userConsumedAndRemainingSessionsThisYearForAdmin', appId, appUserId],
  get: url<TherapyCredits>`/clinic/admin/booking/users/credits_stats?app_id=${appId}&app_user_id=${appUserId}`,
  shape: { remaining: 'number', used: 'number' },
  saved: false,
}))

export const useUpdateExpertForAdminMutation = mutation({
  ifLost: 'again',
  send: ({ id, ...fields }: Expert, { api }) =>
    api.patch(url`/clinic/admin/booking/experts/${id}`, convertObjectKeysToSnakeCase(fields)),
  refresh: allAfterSuccess,
})

export const useGenerateTherapySessionInvoiceMutation = mutation({
  ifLost: 'unknown',
  send: ({ sessionId }: OneSession, { api }) =>
    api.post(url`/clinic/admin/booking/sessions/${sessionId}/invoice`),
  refresh: allAfterSuccess,
})

/** Gives the local address of the file. */
export const useDownloadTherapySessionInvoiceMutation = mutation({
  ifLost: 'again',
  send: ({ sessionId }: OneSession, { api }) =>
    api.fileDownload(
      url`/clinic/admin/booking/sessions/${sessionId}/invoice`,
      { bustCache: true },
      'invoice.pdf',
    ),
})

export const useRefundSessionForAdminMutation = mutation({
  ifLost: 'unknown',
  send: ({ sessionId }: OneSession, { api }) =>
    api.post(url`/clinic/admin/booking/sessions/${sessionId}/refund`),
  refresh: allAfterSuccess,
  waits: true,
})
