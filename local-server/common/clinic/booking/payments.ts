/*
 * Pays for sessions with a card payment or with credits, gives either back, and tells the app
 * about prices and credits. For a card, the app first asks for an intent, has it confirmed by the
 * card service, and then names it when it books or confirms. charge returns what was spent, and
 * the caller must store that in the session, as refund has nothing else to go by.
 */
import { z } from 'zod'
import type { TherapistBookingSessionType } from '../../../../src/api-sdk/clinic/bookingRecords'
import { answer, body, checked, refuse } from '../../../http'
import { CardAccount, createIntent, refundPayment, spendPayment } from '../../../outside/cardService'
import type { Area, World } from '../../../world'
import { clinicPatients } from '../patients'
import { diaryOf, type Session } from './diary'
import { CANCELLATION_LIMIT_IN_HOURS, costOf, offers, sessionType } from './offer'

interface Purchase {
  patientId: number
  type: TherapistBookingSessionType
  minutes: number
  stripeIntentId?: string
}

/** What the member can use today. Outside the cover, the plan pays no session. */
function creditsToday(world: World, patientId: number) {
  const patient = world.state(clinicPatients).all.find(({ accountId }) => accountId === patientId)
  const credits = diaryOf(world).creditsOf(patientId)
  // Gives a copy without credits and leaves the record alone, so the credits are there again if
  // the cover returns. Only a plain false counts: a patient who has no isCovered keeps their
  // credits.
  return patient?.isCovered?.() === false ? { ...credits, remaining: 0 } : credits
}

/** Takes the payment that is named, or else the credits. Without either it answers 402 and changes nothing. */
export function charge(world: World, { patientId, type, minutes, stripeIntentId }: Purchase) {
  const cost = costOf(type, minutes)
  // The record itself, not the result of creditsToday, which may be a copy from which nothing
  // would be deducted.
  const credits = diaryOf(world).creditsOf(patientId)
  // A named payment is used even if the credits would do. A free session costs 0 credits, so it
  // passes without a payment even when none remain.
  if (stripeIntentId || creditsToday(world, patientId).remaining < cost.credits) {
    // The payment has to fit the member and the price: 6000 cents paid for 45 minutes don't buy an
    // hour at 9000. It is refused before any credit is touched.
    spendPayment(world, stripeIntentId, {
      account: CardAccount.booking,
      owner: patientId,
      amount: cost.cents,
    })
    return { stripeIntentId, creditsSpent: 0 }
  }
  credits.remaining -= cost.credits
  credits.used += cost.credits
  return { stripeIntentId: null, creditsSpent: cost.credits }
}

export function refund(world: World, { patientId, stripeIntentId, creditsSpent }: Session) {
  // A session paid by card holds creditsSpent 0, so the lines below then change nothing. There is
  // no check for an earlier refund here; the caller sees to it that a session is refunded once.
  if (stripeIntentId) refundPayment(world, stripeIntentId)
  const credits = diaryOf(world).creditsOf(patientId)
  credits.remaining += creditsSpent
  credits.used -= creditsSpent
}

const intentRequest = z.strictObject({
  preferred_locales: z.array(z.string()).min(1),
  session_type: sessionType,
  session_duration: z.int(),
})

export const bookingPrices: Area = (world) => {
  const { me } = world.state(clinicPatients)
  // Each key is the last part of a path, and its function gives the answer for the session type in
  // the query.
  const answersByType = {
    session_pricing: (type: TherapistBookingSessionType) => ({
      amount: offers[type].amount,
      currency: 'eur',
    }),
    session_configurations: (type: TherapistBookingSessionType) => offers[type].configurations,
    cancellation_policy: () => ({ limitInHours: CANCELLATION_LIMIT_IN_HOURS }),
  }

  for (const [path, answerFor] of Object.entries(answersByType))
    world.api.get(`/clinic/member_booking/${path}`, (c) => {
      me(c)
      return answer(answerFor(checked(c.req.query('session_type'), sessionType)))
    })

  world.api.get('/clinic/member_booking/credits', (c) => answer(creditsToday(world, me(c).accountId)))

  // Outside the cover this says "used" as well, since creditsToday then gives 0.
  world.api.get('/clinic/member_booking/user_credit/status/:id', (c) =>
    answer({ status: creditsToday(world, me(c).accountId).remaining ? 'available' : 'used' }),
  )

  world.api.post('/clinic/member_booking/stripe/intent', async (c) => {
    const owner = me(c).accountId
    const asked = await body(c, intentRequest)
    // A price of 0 cents falls through to the refusal, so no intent is made for an orientation or
    // a consultation.
    const amount =
      costOf(asked.session_type, asked.session_duration).cents || refuse(400, 400, 'NOTHING_TO_PAY')
    return answer(createIntent(world, { account: CardAccount.booking, owner, amount }))
  })
}
