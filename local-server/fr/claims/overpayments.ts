import { z } from 'zod'
import { answer, body, day, found, refuse } from '../../http'
import { CardAccount, createIntent } from '../../outside/cardService'
import type { Area } from '../../world'
import { frBank } from '../billing/bank'
import type { Member } from '../member'
import { frMembers } from '../members'
import { frClaims } from './claims'

/** What was paid in excess and what has come back, in cents. `beneficiaryId` is an insurance profile's id. */
const frOverpaymentEvents = () => [
  { type: 'overpaid_care_event', eventDate: day(-40), overpaymentAmount: 2400, beneficiaryId: 201 },
  { type: 'withheld_from_care_events', eventDate: day(-70), repaymentAmount: 3500, beneficiaryId: 202 },
  { type: 'overpaid_care_event', eventDate: day(-90), overpaymentAmount: 15000, beneficiaryId: 202 },
]

export const frOverpayments: Area = (world) => {
  const members = world.state(frMembers)
  const claims = world.state(frClaims)
  const events = world.state(frOverpaymentEvents)

  const balanceOf = (profileId: number) =>
    events
      .filter(({ beneficiaryId }) => beneficiaryId === profileId)
      .reduce((sum, event) => sum + (event.repaymentAmount ?? 0) - (event.overpaymentAmount ?? 0), 0)

  /** An event names no care, so the primary member gets them all, also of someone whose cares are private. */
  const overpaymentsSeenBy = (member: Member) =>
    member.profile?.lastEnrollmentType === 'primary'
      ? members.household(member).map(({ profile }) => profile.id)
      : claims.profilesSeenBy(member)

  world.api
    .get('/card_payment/claims_stripe_public_key/:userId', (c) => {
      members.self(c)
      return answer({ stripePublicApiKey: CardAccount.claims })
    })
    .post('/users/:userId/create_overpayment_intent', async (c) => {
      const beneficiaryId = found(members.familyUser(c).profile).id
      const { amount } = await body(c, z.strictObject({ amount: z.int().min(1) }))
      const canBePaid = () => amount <= -balanceOf(beneficiaryId)
      if (!canBePaid()) refuse(400, 400, 'AMOUNT_ABOVE_DEBT')
      const onPaid = () =>
        events.unshift({
          type: 'repayment_from_member',
          eventDate: day(),
          repaymentAmount: amount,
          beneficiaryId,
        })
      const owner = members.me(c).user.id
      const debt = `overpayment/${beneficiaryId}`
      const order = { account: CardAccount.claims, owner, amount, debt, canBePaid, onPaid }
      return answer(createIntent(world, order))
    })
    .post('/users/:userId/create_overpayment_setup_intent', async (c) => {
      const owner = members.self(c).user.id
      await body(c, z.strictObject({}))
      const onPaid = () => world.state(frBank).saveCard(owner)
      return answer(createIntent(world, { account: CardAccount.claims, owner, onPaid }))
    })
    .get('/users/:userId/claims_balances_public', (c) => {
      const household = members.household(members.self(c))
      return answer(
        household.map(({ user, profile }) => ({ userId: user.id, balance: balanceOf(profile.id) })),
      )
    })
    .get('/insurance_profiles/:insuranceProfileId/overpayment_events_public', (c) => {
      const asked = members.familyProfile(c)
      claims.mustSee(c, asked.profile.id)
      const seen = asked === members.me(c) ? overpaymentsSeenBy(asked) : [asked.profile.id]
      return answer({ overpaymentEventsPublic: events.filter((one) => seen.includes(one.beneficiaryId)) })
    })
}
