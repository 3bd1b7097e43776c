/*
 * Serves the booking routes of professionals and of the clinic's administrators, over the one
 * diary that the rest of the booking code uses. Each route first settles who is asking and what
 * they may reach, then checks the body, and only then changes a session. Sessions are changed in
 * place, so the next list shows the result. Edits to experts and requested invoices are kept in
 * this area's own memory, beside the diary.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { DatoLocal } from '../../../../src/api-sdk/clinic/enums'
import {
  TherapistBookingSessionIncidentType,
  type Expert,
  type StaffSession,
} from '../../../../src/api-sdk/clinic/staff/records'
import { convertObjectKeysToCamelCase } from '../../../../src/api-sdk/core/caseConversion'
import { answer, body, checked, found, refuse } from '../../../http'
import { forbidden, type Area } from '../../../world'
import { toPdf } from '../../paper'
import { fileAnswer } from '../../uploads'
import { administrator, professional } from '../accounts'
import { clinicPatients } from '../patients'
import type { Professional } from '../sampleTeam'
import { clinicTeam } from '../team'
import { slotsFor } from './booking'
import { HOUR, isTimeZone, MINUTE } from './clock'
import { diaryOf, type Session } from './diary'
import { costOf, offers, sessionType } from './offer'
import { refund } from './payments'
import { toSessionRecord } from './sessions'

const ANSWER_LIMIT = 24 * HOUR

const timeZone = z.string().refine(isTimeZone, 'no such time zone')
const nothing = z.undefined()
const invitation = z.strictObject({
  member_app_id: z.string().min(1),
  member_app_user_id: z.string(),
  session_time: z.iso.datetime({ offset: true }),
  session_type: sessionType,
  session_duration: z.int(),
  user_lang: z.enum(DatoLocal).optional(),
  user_timezone: timeZone.optional(),
})
const settings = z.strictObject({
  accepts_only_existing_patients: z.boolean(),
  preferred_lang: z.enum(DatoLocal),
})
const incident = z.strictObject({
  incident_type: z.enum(TherapistBookingSessionIncidentType),
  incident_details: z.string().optional(),
})
const member = z.strictObject({ app_id: z.string().min(1), app_user_id: z.string().min(1) })
/**
 * Every field may be left out, but an unknown one is refused.
 */
const expertChange = z
  .strictObject({
    is_enabled: z.boolean(),
    email: z.email(),
    full_name: z.string().min(1),
    google_calendar_name: z.string(),
    accepts_normal_sessions: z.boolean(),
    accepts_orientation_sessions: z.boolean(),
    timezone: timeZone,
  })
  .partial()

/** The diary as professionals and the clinic's administrators work with it. */
export const staffBooking: Area = (world) => {
  const { api } = world
  const diary = diaryOf(world)
  const team = world.state(clinicTeam)
  const patients = world.state(clinicPatients)
  // Only what administrators changed, by the expert's booking id. An expert without an entry is
  // shown with the defaults of toExpert.
  const experts = new Map<string, Omit<Expert, 'id'>>()
  // Holds the session objects themselves, so a lookup works only with the object that the diary
  // holds, not with a copy.
  const invoices = new Set<Session>()

  const expertOf = (c: Context) =>
    found(team.professionals.find((one) => one.therapistBookingTherapistId === c.req.param('id')))

  function list(c: Context, isListed: (session: Session) => boolean) {
    return answer(diary.sessions.filter(isListed).map((one) => toRecord(c, one)))
  }
  // The staff's fields come after the spread and win over those of the common record. Credits of 0
  // count as none, so a session whose credits an administrator refunded shows no payment method.
  const toRecord = (c: Context, session: Session): StaffSession => ({
    ...toSessionRecord(world, session, 'fr', c.req.url),
    status: session.status,
    cancelledBy: session.cancelledBy ?? null,
    incidentType: session.incidentType ?? null,
    paymentMethod: session.creditsSpent ? 'user_credits' : null,
  })

  const path = '/clinic/health_professional'
  const isOf =
    ({ id }: Professional) =>
    (session: Session) =>
      session.medicalAdminId === id
  // The search covers only the professional's own sessions, so someone else's session gets the
  // same answer as an id that doesn't exist.
  const ownSession = (c: Context) => {
    const isOwn = isOf(professional(world, c))
    return found(diary.sessions.find((one) => one.id === c.req.param('id') && isOwn(one)))
  }
  /** The diary of the path must be their own. */
  const self = (c: Context) => {
    const me = professional(world, c)
    return me.therapistBookingTherapistId === c.req.param('id') ? me : forbidden()
  }

  api.get(`${path}/booking/upcoming_sessions`, (c) => {
    const isOwn = isOf(professional(world, c))
    return list(c, (one) => isOwn(one) && one.endsAt > Date.now())
  })
  // The path names the member by user id, while sessions carry the account id, so the patient is
  // looked up first. Sessions with other professionals stay out of the list.
  api.get(`${path}/user/:id/sessions`, (c) => {
    const isOwn = isOf(professional(world, c))
    const { accountId } = found(patients.all.find(({ user }) => user.id === c.req.param('id')))
    return list(c, (one) => isOwn(one) && one.patientId === accountId)
  })
  api.get(`${path}/booking/sessions/:id`, (c) => answer(toRecord(c, ownSession(c))))
  api.get(`${path}/booking/:id/availabilities`, (c) => answer(slotsFor(world, self(c), c.req.query())))
  api.get(`${path}/booking/session_configurations/:appId/:appUserId`, (c) => {
    const { medicalSpecialty } = professional(world, c)
    const type = checked(c.req.query('session_type'), sessionType.optional())
    // Without a session type in the query, the first offer that this specialty holds decides. A
    // type that is given is looked up directly, whatever the specialty.
    const held = Object.values(offers).find(({ heldBy }) => heldBy.includes(medicalSpecialty))
    return answer(found(type ? offers[type] : held).configurations)
  })

  api.post(`${path}/booking/:id/send_booking_invite`, async (c) => {
    // The path carries the booking id, but sessions are stored under the professional's own id,
    // which self gives back.
    const { id: medicalAdminId } = self(c)
    const asked = await body(c, invitation)
    const patient = found(
      patients.all.find(({ accountId }) => String(accountId) === asked.member_app_user_id),
    )
    costOf(asked.session_type, asked.session_duration) // refuses a length that isn't offered
    const startsAt = Date.parse(asked.session_time)
    // The invitation lapses at the start of the session or after 24 hours, whichever comes first.
    // Sent three hours ahead, it can be answered for three hours; sent three days ahead, for 24.
    diary.add({
      patientId: patient.accountId,
      medicalAdminId,
      sessionType: asked.session_type,
      startsAt,
      endsAt: startsAt + asked.session_duration * MINUTE,
      status: 'pending',
      validationLimitAt: Math.min(startsAt, Date.now() + ANSWER_LIMIT),
    })
    return answer({})
  })
  api.post(`${path}/booking/sessions/:id/cancel`, async (c) => {
    const session = ownSession(c)
    await body(c, nothing)
    // Checked after the body has been read. Nothing is awaited from here to the new status, so of
    // two cancellations sent together only one gets through to the refund.
    if (session.status !== 'confirmed') refuse(409, 409, 'SESSION_CLOSED')
    refund(world, session)
    Object.assign(session, { status: 'cancelled', cancelledBy: 'expert' })
    return answer({})
  })
  api.post(`${path}/booking/sessions/:id/report_incident`, async (c) => {
    const session = ownSession(c)
    session.incidentType = (await body(c, incident)).incident_type
    return answer({})
  })
  api.post(`${path}/booking/settings`, async (c) => {
    professional(world, c)
    await body(c, settings)
    return answer({})
  })

  const admin = '/clinic/admin/booking'
  // Saved changes are spread last, over the defaults. After a change of only is_enabled to false,
  // the name and the Paris time zone stay as they were.
  const toExpert = ({ therapistBookingTherapistId: id = '', fullName }: Professional) =>
    answer({ id, fullName, isEnabled: true, timezone: 'Europe/Paris', ...experts.get(id ?? '') })
  // The administrator check comes before the search, so nobody else can learn from the answer
  // whether a session exists.
  const anySession = (c: Context) => {
    administrator(world, c)
    return found(diary.sessions.find(({ id }) => id === c.req.param('id')))
  }
  const patientOf = (c: Context) => {
    administrator(world, c)
    // Both parameters are required and others are refused, yet only app_user_id picks the patient.
    // It arrives as text, hence the String around the numeric account id.
    const { app_user_id } = checked(c.req.query(), member)
    return found(patients.all.find(({ accountId }) => String(accountId) === app_user_id)).accountId
  }

  api.get(`${admin}/experts/:id`, (c) => {
    administrator(world, c)
    return toExpert(expertOf(c))
  })
  api.patch(`${admin}/experts/:id`, async (c) => {
    administrator(world, c)
    const expert = expertOf(c)
    const change = convertObjectKeysToCamelCase<Omit<Expert, 'id'>>(await body(c, expertChange))
    // Merged with earlier changes, so a field that this request leaves out keeps its last value.
    experts.set(c.req.param('id'), { ...experts.get(c.req.param('id')), ...change })
    return toExpert(expert)
  })
  api.get(`${admin}/experts/:id/calendar`, (c) => {
    administrator(world, c)
    return list(c, isOf(expertOf(c)))
  })
  api.get(`${admin}/users/sessions`, (c) => {
    const patientId = patientOf(c)
    return list(c, (one) => one.patientId === patientId)
  })
  api.get(`${admin}/users/credits_stats`, (c) => answer(diary.creditsOf(patientOf(c))))

  api.post(`${admin}/sessions/:id/refund`, async (c) => {
    const session = anySession(c)
    await body(c, nothing)
    refund(world, session)
    // Comes after the refund and empties what the session says of its payment, so the refund has
    // to read those fields first.
    Object.assign(session, { creditsSpent: 0, stripeIntentId: null })
    return answer({})
  })
  api.post(`${admin}/sessions/:id/invoice`, async (c) => {
    const session = anySession(c)
    await body(c, nothing)
    invoices.add(session)
    return answer({})
  })
  api.get(`${admin}/sessions/:id/invoice`, async (c) => {
    const session = anySession(c)
    // An invoice exists once an administrator has asked for it with the POST. The PDF itself is
    // made anew for each download.
    if (!invoices.has(session)) refuse(404, 404, 'NO_INVOICE')
    const paper = {
      kind: 'invoice',
      title: 'Facture',
      issuer: ['Clinique Kivo'],
      facts: [session.id],
      rows: [],
    }
    return fileAnswer(await toPdf(paper), 'application/pdf')
  })
}
