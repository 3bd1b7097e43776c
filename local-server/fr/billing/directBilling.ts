import type { Context } from 'hono'
import { z } from 'zod'
import { toBeneficiaryType } from '../../../src/api-sdk/fr/individual/contractHelpers'
import { answer, body, found, refuse } from '../../http'
import { CardAccount, createIntent } from '../../outside/cardService'
import { forbidden, type Area, type World } from '../../world'
import { frNewcomers, type Newcomer } from '../family/newcomers'
import type { Member } from '../member'
import { frMembers } from '../members'
import { frFreeMonths } from '../pricing/freeMonths'
import { ageOf, priceOfNewcomer } from '../pricing/prices'
import { frBank } from './bank'
import { payment } from './history'
import { frMandateContracts } from './mandates'

/** Studio Caravelle's employees pay for their families themselves. */
const DIRECT_BILLING_CONTRACT_ID = 502

const creation = z.strictObject({
  policy_id: z.coerce.number(),
  payment_method: z.literal('sepa_debit').optional(),
})

interface BillingContract {
  id: number
  policyId: number
  owner: Member
  /** Missing until the member has paid or signed. */
  way?: 'card' | 'debit'
}

/** The contracts by which employees pay for their families. The latest of a policy counts. */
export function frDirectBillingContracts(world: World) {
  const members = world.state(frMembers)
  const bank = world.state(frBank)
  const all: BillingContract[] = []

  const isSigned = ({ way, owner }: BillingContract) =>
    way === 'card' || (way === 'debit' && bank.hasMandate(owner.user.id))
  const findFor = (policyId: number) => all.filter((one) => one.policyId === policyId).at(-1)
  const freeMonths = world.state(frFreeMonths)
  /** That of the first day. */
  function priceOf(holder: Member, { type, birthDate, startDate }: Newcomer) {
    const price = priceOfNewcomer(
      found(members.coverOf(holder)).contract,
      members.household(holder),
      toBeneficiaryType(type),
      ageOf(birthDate, startDate),
    )
    return freeMonths.on(holder.user.id, startDate) ? { ...price, total: price.option } : price
  }

  /** Nobody joins at a price that would be debited without a signed mandate. */
  function checkMandate(holder: Member, person: Newcomer) {
    const price = priceOf(holder, person)
    const { id, contractId } = found(holder.profile?.currentPolicy)
    const isBilled = contractId === DIRECT_BILLING_CONTRACT_ID && price.total > 0
    const contract = findFor(id)
    const isMissing = isBilled
      ? !contract || !isSigned(contract)
      : price.option > 0 && bank.debited.has(holder.user.id) && !bank.hasMandate(holder.user.id)
    if (isMissing) refuse(400, 400, 'NO_SIGNED_MANDATE')
  }

  return { all, isSigned, findFor, priceOf, checkMandate }
}

/** The contract by which an employee pays for their family, and its first payment by card. */
export const frDirectBilling: Area = (world) => {
  const members = world.state(frMembers)
  const newcomers = world.state(frNewcomers)
  const contracts = world.state(frDirectBillingContracts)
  const contractOf = (member: Member, id: number) =>
    contracts.all.find((one) => one.id === id && one.owner === member)
  const myContract = (c: Context) => contractOf(members.me(c), Number(c.req.param('id'))) ?? forbidden()

  world.state(frMandateContracts).policy_direct_billing_contract_id = (member, id) => {
    const contract = contractOf(member, id)
    return contract && (() => void (contract.way = 'debit'))
  }

  /** The first premium of the person who is being added. */
  function dueOn({ owner, policyId }: BillingContract) {
    const person = newcomers.lastSaved.get(policyId)
    return person ? contracts.priceOf(owner, person).total : 0
  }

  world.api
    .get('/policy_direct_billing_contracts/:id/balance', (c) =>
      answer({ balanceWithoutControlledDebt: dueOn(myContract(c)) }),
    )
    .get('/policy_direct_billing_contracts/:id/payments/last', (c) => {
      const isPaid = myContract(c).way === 'card' && c.req.query('type') !== 'sepa_debit'
      return answer(isPaid ? { status: 'succeeded', type: 'payment_card' } : null)
    })
    .get('/policies/:policyId/direct_billing_settings', (c) => {
      const policy = members.myPolicy(c)
      const contract = contracts.findFor(policy.id)
      return answer({
        contractIsDirectBilling: policy.contractId === DIRECT_BILLING_CONTRACT_ID,
        directBillingContract: contract ? { id: contract.id, isSigned: contracts.isSigned(contract) } : null,
      })
    })
    .post('/policy_direct_billing_contracts', async (c) => {
      const owner = members.me(c)
      const asked = await body(c, creation)
      const policy = members.myPolicy(c, asked.policy_id)
      if (policy.contractId !== DIRECT_BILLING_CONTRACT_ID || owner.profile?.lastEnrollmentType !== 'primary')
        forbidden()
      const isDebit = asked.payment_method === 'sepa_debit'
      if (isDebit && !world.state(frBank).debited.has(owner.user.id)) refuse(400, 400, 'NO_BILLING_IBAN')
      if (contracts.findFor(policy.id)) refuse(400, 400, 'The policy has a contract')
      const id = 1701 + contracts.all.length
      contracts.all.push({ id, policyId: policy.id, owner, way: isDebit ? 'debit' : undefined })
      return answer({ id })
    })
    .get('/payments/policy_direct_billing_contracts/:id/stripe_public_key', (c) => {
      myContract(c)
      return answer({ stripePublicApiKey: CardAccount.health })
    })
    .post('/policy_direct_billing_contracts/:id/payment_intents', async (c) => {
      const contract = myContract(c)
      const { owner, policyId } = contract
      const { amount } = await body(c, payment)
      if (!newcomers.lastSaved.has(policyId)) refuse(400, 400, 'NOTHING_TO_PAY')
      if (amount !== dueOn(contract)) refuse(400, 400, 'amount: not the price')
      const intent = createIntent(world, {
        account: CardAccount.health,
        owner: owner.user.id,
        amount,
        debt: `policy_direct_billing/${contract.id}`,
        canBePaid: () => amount === dueOn(contract),
        onPaid() {
          // What the member has corrected since counts.
          const person = found(newcomers.lastSaved.get(policyId))
          contract.way = 'card'
          // The next premiums are taken from it, so it is saved with the payment.
          world.state(frBank).saveCard(owner.user.id, 1)
          newcomers.lastSaved.delete(policyId)
          newcomers.addLater(owner, person)
        },
      })
      return answer({ ...intent, status: 'pending' })
    })
}
