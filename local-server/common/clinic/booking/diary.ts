/*
 * Keeps a world's sessions and therapy credits in memory, for the booking code to share through
 * diaryOf. Sessions and credit records are handed out as they are, not as copies, so a change made
 * by one caller is what the next one reads. A session stays in the list when it is cancelled or
 * declined; its status and its moments decide whether it still counts. ownSession is the way from
 * a member's request to a session of their own.
 */
import type { Context } from 'hono'
import type {
  BookedForUser,
  TherapistBookingSessionType,
  TherapyCredits,
} from '../../../../src/api-sdk/clinic/bookingRecords'
import type { StaffSession } from '../../../../src/api-sdk/clinic/staff/records'
import { found } from '../../../http'
import type { World } from '../../../world'
import { clinicPatients } from '../patients'

export interface Session {
  id: string
  /** The member's account. */
  patientId: number
  medicalAdminId: string
  sessionType: TherapistBookingSessionType
  /** All moments are in milliseconds. */
  startsAt: number
  endsAt: number
  status: 'pending' | 'declined' | 'confirmed' | 'cancelled'
  confirmedAt: number | null
  /**
   * Until when an invitation can be answered. With null it can be answered until the session
   * starts.
   */
  validationLimitAt: number | null
  bookedForUser: BookedForUser | null
  opentokSessionId: string
  stripeIntentId: string | null
  /**
   * What a refund gives back; 0 when the session was paid by card or is free.
   */
  creditsSpent: number
  nPastNormalSessionsWithExpert: number
  /** What only the clinic's staff are told. */
  cancelledBy?: StaffSession['cancelledBy']
  incidentType?: StaffSession['incidentType']
}

type Entry = Pick<Session, 'patientId' | 'medicalAdminId' | 'sessionType' | 'startsAt' | 'endsAt'> &
  Partial<Session>

export const SESSIONS_IN_A_PLAN = 4

function diary() {
  const sessions: Session[] = []
  const credits = new Map<number, TherapyCredits>()
  let lastNumber = 0
  return {
    sessions,

    /** It is confirmed unless the entry says otherwise. */
    add(entry: Entry) {
      // The counter moves only for an entry without an id, which gives s1 and ot1, then s2 and
      // ot2.
      const number = entry.id ?? ++lastNumber
      // The entry is spread last, so what it brings wins over these defaults, its own id included.
      const session: Session = {
        id: `s${number}`,
        status: 'confirmed',
        confirmedAt: entry.status === 'pending' ? null : Date.now(),
        validationLimitAt: null,
        bookedForUser: null,
        opentokSessionId: `ot${number}`,
        stripeIntentId: null,
        creditsSpent: 0,
        nPastNormalSessionsWithExpert: 0,
        ...entry,
      }
      sessions.push(session)
      return session
    },

    /** The record itself: changing it changes the member's credits. */
    creditsOf(patientId: number) {
      // The first question about a member opens their record with the whole plan, 4 remaining and
      // 0 used. It must be stored, or changes to it would be lost.
      const own = credits.get(patientId) ?? { remaining: SESSIONS_IN_A_PLAN, used: 0 }
      credits.set(patientId, own)
      return own
    },
  }
}

/** Every session that was booked or proposed, and each member's credits. */
export const diaryOf = (world: World) => world.state(diary)

/**
 * Time alone closes an invitation: past its limit it is no longer open, though its status still
 * reads "pending".
 */
export const isOpenInvitation = ({ status, validationLimitAt, startsAt }: Session) =>
  status === 'pending' && (validationLimitAt ?? startsAt) > Date.now()

export const holdsItsSlot = (session: Session) => session.status === 'confirmed' || isOpenInvitation(session)

/** A stranger's session doesn't exist. */
export function ownSession(world: World, c: Context, id = c.req.param('id')) {
  const { accountId } = world.state(clinicPatients).me(c)
  // An unknown id and somebody else's session give the same answer, so a member can't tell that
  // the latter exists.
  return found(diaryOf(world).sessions.find((one) => one.id === id && one.patientId === accountId))
}
