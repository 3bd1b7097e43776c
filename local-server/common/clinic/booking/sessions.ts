/*
 * Lists a member's sessions and invitations, and lets them answer an invitation or cancel a
 * session. Each route finds sessions by the account that asks, so another member's never come up.
 * An invitation is charged when it is confirmed, and a cancelled session gets back what charge
 * recorded in it, if there is still time. The changes are made in the diary's own objects, so
 * slots and lists follow from the new status at once.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import type { TherapistBookingSession } from '../../../../src/api-sdk/clinic/bookingRecords'
import { DatoLocal } from '../../../../src/api-sdk/clinic/enums'
import { answer, body, checked, refuse } from '../../../http'
import type { Area, World } from '../../../world'
import { clinicPatients } from '../patients'
import { clinicTeam, withPicture } from '../team'
import { HOUR, MINUTE, withOffset } from './clock'
import { diaryOf, isOpenInvitation, ownSession, type Session } from './diary'
import { CANCELLATION_LIMIT_IN_HOURS } from './offer'
import { charge, refund } from './payments'

/**
 * Partial, because not each specialty has a title here; one without it adds nothing to the
 * expert's professions.
 */
const PROFESSIONS: Partial<Record<string, Record<DatoLocal, string>>> = {
  general_practitioner: {
    fr: 'Médecin généraliste',
    en: 'General practitioner',
    nl: 'Huisarts',
    es: 'Medicina general',
  },
  psychologist: { fr: 'Psychologue', en: 'Psychologist', nl: 'Psycholoog', es: 'Psicología' },
  physiotherapist: { fr: 'Kinésithérapeute', en: 'Physiotherapist', nl: 'Kinesist', es: 'Fisioterapeuta' },
}

const listing = z.strictObject({
  locale: z.enum(DatoLocal),
  future_only: z.stringbool(),
  include_unconfirmed: z.stringbool(),
})
const confirmation = z.strictObject({ stripe_intent_id: z.string().optional() })

/**
 * Exactly 24 hours ahead is still in time. A session on Wednesday at 10:00 can be refunded until
 * Tuesday at 10:00, and not a millisecond later.
 */
const canBeRefunded = ({ startsAt }: Session) => startsAt - Date.now() >= CANCELLATION_LIMIT_IN_HOURS * HOUR
const whenSet = (moment: number | null) => (moment ? withOffset(moment) : null)

function expertOf(world: World, { medicalAdminId }: Session, locale: DatoLocal, requestUrl: string) {
  const expert = withPicture(world.state(clinicTeam).byId(medicalAdminId), requestUrl)
  // The fields are picked by name, so whatever else the team's record holds doesn't reach the app.
  const { id, firstName, lastName, fullName, isDoctor, avatarUri, datoAvatar } = expert
  const usual = PROFESSIONS[expert.medicalSpecialty]?.[locale]
  // The professional's own titles come first, followed by the usual one for their specialty in the
  // language asked for.
  const professions = [...(expert.professions ?? []), ...(usual ? [usual] : [])]
  return {
    id,
    firstName,
    lastName,
    fullName,
    isDoctor,
    avatarUri,
    datoAvatar,
    therapistBookingTherapistId: expert.therapistBookingTherapistId,
    professions,
  }
}

export function toSessionRecord(
  world: World,
  session: Session,
  locale: DatoLocal,
  requestUrl: string,
): TherapistBookingSession {
  const person = session.bookedForUser
  // Moments leave the server as text with the clinic's offset, whatever zone the member booked in.
  return {
    id: session.id,
    sessionType: session.sessionType,
    startsAt: withOffset(session.startsAt),
    endsAt: withOffset(session.endsAt),
    confirmedAt: whenSet(session.confirmedAt),
    validationLimitAt: whenSet(session.validationLimitAt),
    expert: expertOf(world, session, locale, requestUrl),
    // A child's identity numbers don't come back.
    bookedForUser: person && {
      appUserId: person.appUserId,
      firstName: person.firstName,
      lastName: person.lastName,
    },
    opentokSessionId: session.opentokSessionId,
    stripeIntentId: session.stripeIntentId,
    nPastNormalSessionsWithExpert: session.nPastNormalSessionsWithExpert,
  }
}

/** A member's sessions and invitations. */
export const bookedSessions: Area = (world) => {
  const { me } = world.state(clinicPatients)

  world.api.get('/clinic/member_booking/sessions', (c) => {
    const { accountId } = me(c)
    const asked = checked(c.req.query(), listing)
    // An invitation that has run out isn't listed, even when unconfirmed ones are asked for.
    // "Future" goes by the end, so a session that is under way still counts.
    const listed = diaryOf(world)
      .sessions.filter((one) => one.patientId === accountId)
      .filter((one) => one.status === 'confirmed' || (asked.include_unconfirmed && isOpenInvitation(one)))
      .filter((one) => !asked.future_only || one.endsAt > Date.now())
    return answer(listed.map((one) => toSessionRecord(world, one, asked.locale, c.req.url)))
  })

  function invitation(c: Context) {
    const session = ownSession(world, c)
    // Closed covers an invitation that was answered as well as one whose time is over.
    return isOpenInvitation(session) ? session : refuse(409, 409, 'INVITATION_CLOSED')
  }

  world.api.post('/clinic/member_booking/sessions/:id/confirm_invite', async (c) => {
    const { stripe_intent_id: stripeIntentId } = await body(c, confirmation)
    // Looked up after the body has been awaited. From here to the new status nothing waits, so two
    // answers sent together can't both find the invitation open.
    const session = invitation(c)
    const { patientId, sessionType: type, startsAt, endsAt } = session
    // The length comes from the session's own times, 2,700,000 ms / 60,000 = 45 minutes. costOf
    // refuses it if it isn't an offered length.
    const paid = charge(world, { patientId, type, minutes: (endsAt - startsAt) / MINUTE, stripeIntentId })
    // Comes after the charge, so a refused payment leaves the invitation open for another try.
    // What was paid goes into the session for a later refund.
    Object.assign(session, paid, { status: 'confirmed', confirmedAt: Date.now() })
    return answer({})
  })

  world.api.post('/clinic/member_booking/sessions/:id/cancel_invite', (c) => {
    // Nothing was charged while it was pending, so there is nothing to give back, and the slot is
    // free again.
    invitation(c).status = 'declined'
    return answer({})
  })

  world.api.get('/clinic/member_booking/sessions/:id/can_be_refunded', (c) =>
    answer(canBeRefunded(ownSession(world, c))),
  )

  world.api.post('/clinic/member_booking/sessions/:id/cancel_with_policy', (c) => {
    const session = ownSession(world, c)
    // This also keeps a second cancellation from refunding twice, as the first one has changed the
    // status. A session that has begun but not ended can still be cancelled, without a refund.
    if (session.status !== 'confirmed' || session.endsAt <= Date.now()) refuse(409, 409, 'SESSION_CLOSED')
    // Too late for a refund doesn't mean too late to cancel: the session is closed either way, and
    // the payment or credits stay spent.
    if (canBeRefunded(session)) refund(world, session)
    session.status = 'cancelled'
    return answer({})
  })
}
