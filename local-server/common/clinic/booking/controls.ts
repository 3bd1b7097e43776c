/*
 * GET  /local/clinic/bookings          every `Session`, also those that were cancelled or declined
 * POST /local/clinic/bookings/credits  { memberId, remaining }
 * POST /local/clinic/bookings/take     { medicalAdminId, startsAt }: somebody else books that hour
 * POST /local/clinic/bookings/open     { medicalAdminId }: they have free hours from tomorrow
 * POST /local/clinic/bookings/s1/move  { inMinutes }: the session now starts that far from now
 */
import { z } from 'zod'
import { body, day, found } from '../../../http'
import type { Area, World } from '../../../world'
import { clinicTeam } from '../team'
import { atClinic, MINUTE } from './clock'
import { diaryOf, SESSIONS_IN_A_PLAN } from './diary'
import { freeStarts } from './slots'

/**
 * Stands as the patient of an hour that somebody else took. The hour is filled, but bookingDesk
 * leaves it out of the members.
 */
const NOBODY = 0

const granting = z.strictObject({ memberId: z.int(), remaining: z.int().min(0) })
/**
 * Unlike a member's booking, this accepts an offset, so a time can be written as the clinic's
 * clock shows it.
 */
const taking = z.strictObject({ medicalAdminId: z.string(), startsAt: z.iso.datetime({ offset: true }) })
const opening = z.strictObject({ medicalAdminId: z.string() })
/**
 * May be negative: -10 gives a session that began ten minutes ago.
 */
const moving = z.strictObject({ inMinutes: z.number() })

/** What the clinic's page offers: each member who has a session, and each therapist's next free hour. */
export function bookingDesk(world: World) {
  const { sessions, creditsOf } = diaryOf(world)
  const booked = sessions.filter(({ patientId, status }) => patientId !== NOBODY && status === 'confirmed')
  // The Set names a member once, however many sessions they have. A member whose sessions are all
  // cancelled or pending isn't listed.
  const members = [...new Set(booked.map(({ patientId }) => patientId))].map((id) => ({
    id,
    credits: creditsOf(id).remaining,
    sessions: booked.filter(({ patientId }) => patientId === id),
  }))
  // A professional with no free hour gives an empty list, which flatMap drops. The 45 minutes are
  // the base length of therapy.
  const nextSlots = world.state(clinicTeam).professionals.flatMap((one) =>
    freeStarts(world, one, 'therapy', 45)
      .slice(0, 1)
      .map((start) => ({
        medicalAdminId: one.id,
        name: one.fullName,
        startsAt: new Date(start).toISOString(),
      })),
  )
  // Those who could be booked but have no date from which they take bookings. Opening their hours
  // sets that date, which takes them off this list.
  const withoutHours = world
    .state(clinicTeam)
    .professionals.filter((one) => one.therapistBookingTherapistId && !one.takesBookingsFrom)
  return { members, nextSlots, withoutHours }
}

export const bookingControls: Area = (world) => {
  const { sessions, add, creditsOf } = diaryOf(world)

  world.local.get('/clinic/bookings', (c) => c.json(sessions))

  world.local.post('/clinic/bookings/credits', async (c) => {
    const { memberId, remaining } = await body(c, granting)
    // With 1 remaining, 3 count as used. More than the plan holds, say 6, would give -2, so the
    // result stops at 0.
    const used = Math.max(SESSIONS_IN_A_PLAN - remaining, 0)
    // Written into the diary's own record, so the next charge already reckons with it.
    return c.json(Object.assign(creditsOf(memberId), { remaining, used }))
  })

  world.local.post('/clinic/bookings/take', async (c) => {
    const asked = await body(c, taking)
    const startsAt = Date.parse(asked.startsAt)
    const endsAt = startsAt + 45 * MINUTE
    // The parsed startsAt has to come after the spread, or the text of the request would stay in
    // place of the milliseconds.
    return c.json(add({ ...asked, patientId: NOBODY, sessionType: 'therapy', startsAt, endsAt }))
  })

  world.local.post('/clinic/bookings/open', async (c) => {
    const { medicalAdminId } = await body(c, opening)
    // Midnight by the clinic's clock, whatever zone the server runs in.
    const takesBookingsFrom = atClinic(day(1), '00:00')
    return c.json(Object.assign(world.state(clinicTeam).byId(medicalAdminId), { takesBookingsFrom }))
  })

  world.local.post('/clinic/bookings/:id/move', async (c) => {
    const session = found(sessions.find(({ id }) => id === c.req.param('id')))
    const startsAt = Date.now() + (await body(c, moving)).inMinutes * MINUTE
    // Both values are worked out before the session changes, so its length is kept: 45 minutes
    // moved to 2 minutes from now end 47 minutes from now. The object stays the same, and with it
    // the call that is held for it.
    return c.json(Object.assign(session, { startsAt, endsAt: startsAt + session.endsAt - session.startsAt }))
  })
}
