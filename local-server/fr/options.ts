/*
 * Serves the options that can be added to a policy, through three stages. A request is first put
 * on a list of its own, then the mandate for it starts a countdown, and the reads that follow
 * bring it to the signature, which copies the option onto the policy. From there on, changes are
 * made to the policy's copy. The routes that change something go through the holder check first,
 * and dates are compared as ISO strings, whose alphabetical order is that of time.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import type { Policy, PolicyOptionContract } from '../../src/api-sdk/fr/records/policy'
import { answer, body, day, found, refuse } from '../http'
import { comparisonPage } from '../pages/comparisonPage'
import { forbidden, type Area } from '../world'
import { frMandateContracts } from './billing/mandates'
import { sampleCoverage } from './coverage/plan'
import { heldOption } from './heldOption'
import type { Member } from './member'
import { frMembers } from './members'
import { OPTION_PRICES } from './pricing/prices'

/** What a member has asked for. Once it is signed, it is the policy's own. */
interface AskedOption extends PolicyOptionContract {
  policyId: number
  isSigned: boolean
  /** The signature service tells the insurer a little later than the member. */
  readsUntilSigned?: number
}

/** The app reads the options once as it begins to wait, then asks twice again. */
const READS_UNTIL_SIGNED = 3

export function frAskedOptions() {
  const all: AskedOption[] = []
  return {
    all,
    /** The policy's option. Each look brings a signature that is on its way nearer. */
    read(policy: Policy) {
      // Undefined means that no mandate has been given yet, and 0 that the signature is in. Both
      // are passed over.
      const coming = all.find((one) => one.policyId === policy.id && one.readsUntilSigned)
      // From 3, the first two reads leave 2 and 1, and the third reaches 0 and signs.
      if (coming?.readsUntilSigned && --coming.readsUntilSigned === 0) {
        const { id, optionNumber, startDate } = coming
        coming.isSigned = true
        // The policy gets a new object, so a later change to its option doesn't reach the entry in
        // the list.
        Object.assign(policy, { hasOption: true, optionContract: { id, optionNumber, startDate } })
      }
      return heldOption(policy)
    },
  }
}

const number = z.int().min(1).max(OPTION_PRICES.length)
const creation = z.strictObject({
  policy_id: z.coerce.number(),
  start_date: z.iso.date(),
  option_number: number,
})
/**
 * Strict objects make the three changes exclusive: a body with two of these keys fits none of
 * them.
 */
const change = z.union([
  z.strictObject({ end_date: z.iso.date() }),
  z.strictObject({ is_cancelled: z.literal(true) }),
  z.strictObject({ is_resumed: z.literal(true) }),
])
const upgrade = z.strictObject({ transfer_date: z.iso.date(), option_number: number })

const policyOf = (member: Member) => found(member.profile?.currentPolicy)

/** Options begin on the first of a month to come, or together with the policy. */
const canBegin = (date: string, policy: Policy) =>
  date === policy.startDate ? date >= day() : date > day() && date.endsWith('-01')

/**
 * The options of a policy: taken, changed and ended. `GET /local/fr/option-contracts` lists what was asked for.
 * `POST /local/fr/members/140/switches/option-begins` brings what is to begin forward to today.
 */
export const frOptions: Area = (world) => {
  const members = world.state(frMembers)
  const asked = world.state(frAskedOptions)

  /** Only the policy's holder may change its option. */
  function holder(c: Context) {
    const me = members.me(c)
    return me.profile?.lastEnrollmentType === 'primary' ? me : forbidden()
  }
  function myOption(c: Context) {
    const policy = policyOf(holder(c))
    const option = policy.optionContract
    // Both are the live objects, which the handlers change in place. A policy without an option is
    // refused like a wrong id.
    return option && String(option.id) === c.req.param('id') ? { policy, option } : forbidden()
  }
  const offers = (member: Member, optionNumber: number) =>
    optionNumber <= found(members.coverOf(member)).plan.numberOfOptions

  world.state(frMandateContracts).policy_option_contract_id = (member, id) => {
    const held = heldOption(policyOf(member))
    // A new account for the option that is paid already.
    if (held) return held.id === id ? () => {} : undefined
    const contract = asked.all.find((one) => one.id === id && one.policyId === policyOf(member).id)
    // The countdown starts once. A second mandate leaves a running count alone, and a finished one
    // too, since 0 isn't nullish.
    return contract && (() => void (contract.readsUntilSigned ??= READS_UNTIL_SIGNED))
  }

  world.api
    .get('/users/:userId/option_contracts', (c) => {
      const { profile, formerPolicies } = members.self(c)
      const policy = profile?.currentPolicy
      const held = policy && heldOption(policy)
      // Without a current policy this holds an undefined, which matches no entry because each has
      // a numeric policyId.
      const policyIds = [policy, ...formerPolicies].map((one) => one?.id)
      // A signed option is on the policy and in the list under one id, so the held one is left out
      // here to appear once.
      const others = asked.all.filter(({ id, policyId }) => policyIds.includes(policyId) && id !== held?.id)
      return answer(held ? [held, ...others] : others)
    })
    .post('/policy_option_contracts', async (c) => {
      const me = holder(c)
      const { policy_id, start_date: startDate, option_number: optionNumber } = await body(c, creation)
      const policy = members.myPolicy(c, policy_id)
      // A policy without an end date compares the start with itself, and passes.
      const isInTime = !policy.isEnded && startDate <= (policy.endDate ?? startDate)
      const isPaid = !policy.aniStartOn || startDate < policy.aniStartOn
      if (!isInTime || !isPaid || !offers(me, optionNumber)) refuse(400, 400, 'NO_SUCH_OPTION')
      if (heldOption(policy)) refuse(400, 400, 'POLICY_HAS_AN_OPTION')
      if (!canBegin(startDate, policy)) refuse(400, 400, 'start_date: not the first of a month to come')
      // The ids run 4501, 4502 and so on. They stay unique as long as entries are never taken off
      // the list, which is why a cancelled one is only marked.
      const id = 4501 + asked.all.length
      // The policy itself is untouched until the signature.
      asked.all.push({ id, policyId: policy.id, optionNumber, startDate, isSigned: false })
      return answer({ id })
    })
    .patch('/policy_option_contracts/:id', async (c) => {
      const { policy, option } = myOption(c)
      const wanted = await body(c, change)
      if ('is_resumed' in wanted) option.endDate = null
      else if ('is_cancelled' in wanted) {
        // An option that begins today counts as begun; it can be ended but no longer cancelled.
        if (option.startDate <= day()) refuse(400, 400, 'OPTION_HAS_BEGUN')
        // The policy's copy is about to go, so the entry in the list has to remember the
        // cancellation.
        for (const one of asked.all) if (one.id === option.id) one.isCancelled = true
        Object.assign(policy, { hasOption: false, optionContract: null })
      } else {
        // Today is still accepted. An end that is set already has to be lifted with is_resumed
        // before another is chosen.
        if (option.endDate || wanted.end_date < day()) refuse(400, 400, 'end_date: too late')
        // An end and a planned upgrade exclude each other: setting either clears the other.
        Object.assign(option, { endDate: wanted.end_date, upgrade: null })
      }
      return answer(option)
    })
    .post('/policy_option_contracts/:id/upgrade_option', async (c) => {
      const { policy, option } = myOption(c)
      const { transfer_date: startDate, option_number: optionNumber } = await body(c, upgrade)
      // Levels count from 1 and the list from 0, so level 2 reads the second entry, 1700. A level
      // outside the list costs 0 and is never higher.
      const priceOf = (level: number) => OPTION_PRICES[level - 1]?.primary ?? 0
      const isHigher = priceOf(optionNumber) > priceOf(option.optionNumber)
      if (!isHigher || !offers(holder(c), optionNumber))
        refuse(400, 400, 'option_number: not a higher option')
      if (!canBegin(startDate, policy)) refuse(400, 400, 'transfer_date: not the first of a month to come')
      // Measured on the transfer date, not today. An option from 2026-03-01 moved up on 2026-04-01
      // keeps its level until then and gets an upgrade; with a transfer on 2026-03-01 its number
      // is simply replaced.
      const hasBegun = option.startDate < startDate
      Object.assign(
        option,
        hasBegun ? { upgrade: { optionNumber, startDate }, endDate: null } : { optionNumber },
      )
      return answer({ id: option.id })
    })

  world.local
    .get('/fr/option-contracts', (c) => c.json(asked.all))
    .post('/fr/members/:userId/switches/option-begins', (c) => {
      const option = found(policyOf(found(members.byId(c.req.param('userId')))).optionContract)
      // A planned upgrade goes first; without one, the option itself begins today.
      Object.assign(option.upgrade ?? option, { startDate: day() })
      return c.json({})
    })

  // Our own site's page, which the app shows in a frame.
  world.outside.get('/web/option-coverage/:version', (c) => {
    const { plan } = found(
      members.covers.find((cover) => cover.plan.bundleVersion === c.req.param('version')),
    )
    const language = c.req.query('language') === 'en' ? 'en' : 'fr'
    // Level 0 is the base without an option, so a plan with two options gives three levels.
    const levels = Array.from({ length: plan.numberOfOptions + 1 }, (_, option) => ({
      option,
      guarantees: sampleCoverage({ language, option }, 2).renderedGuaranteesV2 ?? [],
    }))
    const subscribed = Number(c.req.query('subscribedOptionNumber') ?? 0)
    return c.html(comparisonPage({ language, levels, subscribed }))
  })
}
