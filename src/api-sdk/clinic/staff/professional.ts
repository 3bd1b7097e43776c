// What a health professional asks of the booking service. No screen of the member app calls it, and
// nothing of it is saved, since it is about other people.
import { convertObjectKeysToSnakeCase, mutation, query, search, url, type Id } from '../../core'
import { sendAndCheck } from '../../core/sendAndCheck'
import type {
  SessionConfiguration,
  TherapistBookingAvailability,
  TherapistBookingSessionType,
} from '../bookingRecords'
import { loggedAs, sessionShape } from '../bookingSessions'
import { availabilityParams, availabilityShape, type AvailabilityArgs } from '../bookingSlots'
import { afterSuccess, allAfterSuccess } from '../keys'
import {
  TherapistBookingSessionStatus,
  type StaffSession,
  type TherapistBookingSessionIncidentType,
} from './records'

export const UPCOMING_SESSIONS_KEY = 'useGetUpcomingSessionsForTherapistQuery'

export const useTherapistAvailabilitiesForTherapistQuery = query(
  (therapistId: Id, args: AvailabilityArgs) => ({
    key: [
      'useGetTherapistAvailabilitiesForTherapist',
      therapistId,
      args.sessionType,
      args.sessionDuration,
      args.forceSameLengthSlot,
      args.userTimeZone,
    ],
    get: search(
      url<TherapistBookingAvailability[]>`/clinic/health_professional/booking/${therapistId}/availabilities`,
      availabilityParams(args),
    ),
    shape: [availabilityShape],
    saved: false,
  }),
)

export const useGetMemberSessionsForTherapistQuery = query(({ clinicUserId }: { clinicUserId: Id }) => ({
  key: ['useGetMemberSessionsForTherapistQuery', clinicUserId],
  get: url<StaffSession[]>`/clinic/health_professional/user/${clinicUserId}/sessions`,
  shape: [sessionShape],
  saved: false,
}))

export const useGetUpcomingSessionsForTherapistQuery = query(() => ({
  key: [UPCOMING_SESSIONS_KEY],
  get: url<StaffSession[]>`/clinic/health_professional/booking/upcoming_sessions`,
  shape: [sessionShape],
  saved: false,
}))

const session = (sessionId: Id) =>
  url<StaffSession>`/clinic/health_professional/booking/sessions/${sessionId}`

export const useSessionDetailsQuery = query((sessionId: Id) => ({
  key: ['useSessionDetailsQuery', sessionId],
  get: session(sessionId),
  shape: sessionShape,
  saved: false,
}))

export const useSessionConfigurationsForTherapistQuery = query(
  (appId: Id, appUserId: Id, sessionType: TherapistBookingSessionType | undefined) => ({
    key: ['useSessionConfigurationsForTherapistQuery', appUserId, appId, sessionType],
    get: search(
      url<
        SessionConfiguration[]
      >`/clinic/health_professional/booking/session_configurations/${appId}/${appUserId}`,
      { session_type: sessionType },
    ),
    shape: [{ duration: 'number' }],
    saved: false,
  }),
)

interface Invitation {
  therapistId: string | undefined
  memberAppId: string
  memberAppUserId: string
  /** In ISO 8601. */
  sessionTime: string
  sessionType: TherapistBookingSessionType
  sessionDuration: number
  userLang?: string
  userTimezone?: string
}

export const useTherapistBookingInviteMutation = mutation({
  ifLost: 'unknown',
  send: async ({ therapistId, userLang, userTimezone, ...invitation }: Invitation, { api }) => {
    if (!therapistId) throw new Error('useTherapistBookingInviteMutation(): TherapistId is not defined.')
    const given = { userLang: userLang || undefined, userTimezone: userTimezone || undefined }
    return api.post(
      url`/clinic/health_professional/booking/${therapistId}/send_booking_invite`,
      convertObjectKeysToSnakeCase({ ...invitation, ...given }),
    )
  },
})

export const useCancelExpertSessionMutation = mutation({
  ifLost: 'settled',
  send: ({ sessionId }: { sessionId: string }, { api }) =>
    sendAndCheck(
      () => api.post(url`/clinic/health_professional/booking/sessions/${sessionId}/cancel`),
      async () => (await api.get(session(sessionId))).status === TherapistBookingSessionStatus.Cancelled,
    ),
  refresh: allAfterSuccess,
})

export const useChangeExpertSettingsMutation = mutation({
  ifLost: 'again',
  send: (settings: { acceptsOnlyExistingPatients: boolean; preferredLang: string }, { api }) =>
    api.post('/clinic/health_professional/booking/settings', convertObjectKeysToSnakeCase(settings)),
  refresh: afterSuccess('useGetMedicalAdminDataForMedicalAdminQuery'),
})

interface Incident {
  sessionId: string
  incidentType: TherapistBookingSessionIncidentType
  incidentDetails?: string
}

export const useSaveSessionIncidentMutation = mutation({
  ifLost: 'again',
  send: ({ sessionId, ...incident }: Incident, { api }) =>
    api
      .post(
        url`/clinic/health_professional/booking/sessions/${sessionId}/report_incident`,
        convertObjectKeysToSnakeCase(incident),
      )
      .catch(loggedAs('Error when saving session incident type')),
  refresh: allAfterSuccess,
  waits: true,
})
