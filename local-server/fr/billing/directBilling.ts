import type { Context } from 'hono'
import { z } from 'zod'
import { toBeneficiaryType } from '../../../src/api-sdk/fr/individual/contractHelpers'
import { answer, body, found, refuse } from '../../http'
import { CardAccount, createIntent } from '../../outside/cardService'
import { forbidden, type Area } from '../../world'
import { frNewcomers } from '../family/newcomers'
import type { Member } from '../member'
import { frMembers } from '../members'
import { ageOf, priceOfNewcomer } from '../pricing/prices'
import { frBank } from './bank'
import { frMandateContracts } from './mandates'

/** Studio Caravelle's employees pay for their families themselves. */
const DIRECT_BILLING_CONTRACT_ID = 502

const creation = z.strictObject({
  policy_id: z.coerce.number(),
  payment_method: z.literal('sepa_debit').optional(),
})
const payment = z.strictObject({
  amount: z.int().positive(),
  setup_future_usage: z.literal('off_session').optional(),
  force: z.boolean().optional(),
})

/** The latest of a policy counts. */
export const frDirectBillingContracts = (): {
  id: number
  policyId: number
  owner: Member
  isSigned: boolean
}[] => []

/** The contract by which an employee pays for their family, and its first payment by card. */
export const frDirectBilling: Area = (world) => {
  const members = world.state(frMembers)
  const newcomers = world.state(frNewcomers)
  const contracts = world.state(frDirectBillingContracts)
  const contractOf = (member: Member, id: number) =>
    contracts.find((one) => one.id === id && one.owner === member)
  const myContract = (c: Context) => contractOf(members.me(c), Number(c.req.param('id'))) ?? forbidden()

  world.state(frMandateContracts).policy_direct_billing_contract_id = (member, id) => {
    const contract = contractOf(member, id)
    return contract && (() => void (contract.isSigned = true))
  }

  /** The first premium of the person who is being added. */
  function dueOn({ owner, policyId }: (typeof contracts)[number]) {
    const person = newcomers.lastSaved.get(policyId)
    if (!person) return 0
    return priceOfNewcomer(
      found(members.coverOf(owner)).contract,
      members.household(owner),
      toBeneficiaryType(person.type),
      ageOf(person.birthDate),
    )
  }
  const paidByCard = new Set<number>()

  world.api
    .get('/policy_direct_billing_contracts/:id/balance', (c) =>
      answer({ balanceWithoutControlledDebt: dueOn(myContract(c)) }),
    )
    .get('/policy_direct_billing_contracts/:id/payments/last', (c) => {
      const isPaid = paidByCard.has(myContract(c).id) && c.req.query('type') !== 'sepa_debit'
      return answer(isPaid ? { status: 'succeeded', type: 'payment_card' } : null)
    })
    .get('/policies/:policyId/direct_billing_settings', (c) => {
      const policy = members.myPolicy(c)
      const contract = contracts.filter(({ policyId }) => policyId === policy.id).at(-1)
      return answer({
        contractIsDirectBilling: policy.contractId === DIRECT_BILLING_CONTRACT_ID,
        directBillingContract: contract ? { id: contract.id, isSigned: contract.isSigned } : null,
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
      const id = 1701 + contracts.length
      contracts.push({ id, policyId: policy.id, owner, isSigned: isDebit })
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
      const person = newcomers.lastSaved.get(policyId) ?? refuse(400, 400, 'NOTHING_TO_PAY')
      if (amount !== dueOn(contract)) refuse(400, 400, 'amount: not the price')
      const intent = createIntent(world, {
        account: CardAccount.health,
        owner: owner.user.id,
        amount,
        canBePaid: () => newcomers.lastSaved.get(policyId) === person,
        onPaid() {
          contract.isSigned = true
          paidByCard.add(contract.id)
          newcomers.lastSaved.delete(policyId)
          newcomers.addLater(owner, person)
        },
      })
      return answer({ ...intent, status: 'pending' })
    })
}
