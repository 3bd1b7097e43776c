import type { Context } from 'hono'
import { z } from 'zod'
import { toPdf } from '../../common/paper'
import { answer, body, found, refuse } from '../../http'
import { CardAccount, createIntent } from '../../outside/cardService'
import { forbidden, type Area } from '../../world'
import { frMembers } from '../members'
import { Account, frAccounts } from './accounts'

const PREFIXES = { health: 'contracts', policy_option: 'policy_option_contracts' }
const NAMES = { health: 'Cotisation de l’assurance santé', policy_option: 'Cotisation de l’option' }

/** The insurer's own account. */
const TRANSFER = { iban: 'FR2899999004510000004510064', bic: 'KIVOFRPP' }

/** What begins a payment by card. */
export const payment = z.strictObject({
  amount: z.int().positive(),
  setup_future_usage: z.literal('off_session').optional(),
  force: z.boolean().optional(),
})

/** One more month that a member is billed. */
const bill = z.strictObject({
  owner: z.number(),
  contractId: z.number(),
  contractType: z.enum(['health', 'policy_option']),
  /** In cents. */
  premium: z.int(),
  daysAgo: z.int(),
  /** The bank refused its debit, three days later. */
  isRejected: z.boolean(),
})

const frenchDay = (text: string) => text.split('-').reverse().join('/')
const euros = (cents: number) => `${(cents / 100).toFixed(2).replace('.', ',')} €`

const toInvoice = ({ paid, isSpread: _isSpread, ...invoice }: Account['invoices'][number]) => ({
  ...invoice,
  settlementStatus: paid === invoice.amount ? 'fully_settled' : paid > 0 ? 'partially_settled' : null,
})

const toContractHistory = ({ contractId, payments }: Account) => ({
  contract: {
    id: contractId,
    paymentMethod: 'sepa_debit',
    debitsSuspensionDate: null,
    creditTransferIban: TRANSFER.iban,
    creditTransferBic: TRANSFER.bic,
  },
  payments,
})

/** What members were debited, what failed, and what they still owe. Only a payment lowers a balance. */
export const frBillingHistory: Area = (world) => {
  const members = world.state(frMembers)
  const accounts = world.state(frAccounts)
  const accountsOf = (userId: number) => accounts.filter(({ owner }) => owner === userId)
  const myAccounts = (c: Context) => accountsOf(members.me(c).user.id)

  world.api
    .get('/users/:userId/billing_history', (c) => {
      const own = accountsOf(members.self(c).user.id)
      return answer({
        payments: own.flatMap(({ payments }) => payments),
        invoices: own.flatMap(({ invoices }) => invoices.map(toInvoice)),
        installmentPlans: own.flatMap(({ installments }) => (installments.length ? [{ installments }] : [])),
        contractsBillingHistory: own.map(toContractHistory),
        balanceWithoutControlledDebt: own.reduce((sum, { balance }) => sum + balance, 0),
      })
    })
    .get('/invoices/:id/pdf', async (c) => {
      const account = myAccounts(c).find(({ invoices }) =>
        invoices.some(({ id }) => String(id) === c.req.param('id')),
      )
      const { contractId, contractType, invoices } = account ?? forbidden()
      const { id, issuedDate, amount } = found(invoices.find((one) => String(one.id) === c.req.param('id')))
      const pdf = await toPdf({
        kind: 'premium_invoice',
        title: `Facture n° ${id}`,
        issuer: ['Kivo', 'Complémentaire santé'],
        facts: [
          `Adhérent : ${members.me(c).user.normalizedFullName}`,
          `Contrat n° ${contractId}`,
          `Date : ${frenchDay(issuedDate)}`,
        ],
        rows: [[NAMES[contractType], euros(amount)]],
        total: ['Total', euros(amount)],
      })
      return c.body(pdf, 200, { 'Content-Type': 'application/pdf' })
    })

  world.local.post('/fr/bills', async (c) => {
    const { owner, contractId, contractType, premium, daysAgo, isRejected } = await body(c, bill)
    const known = accounts.find((one) => one.contractId === contractId && one.contractType === contractType)
    const account = known ?? new Account(owner, contractId, contractType, premium)
    if (!known) accounts.push(account)
    account.bill(-daysAgo, isRejected ? 'customer_initiated' : undefined)
    return c.json(account)
  })

  for (const type of ['health', 'policy_option'] as const) {
    const prefix = PREFIXES[type]
    const myAccount = (c: Context) =>
      myAccounts(c).find(
        ({ contractType, contractId }) => contractType === type && String(contractId) === c.req.param('id'),
      ) ?? forbidden()

    world.api
      .get(`/${prefix}/:id/balance`, (c) => answer({ balanceWithoutControlledDebt: myAccount(c).balance }))
      .get(`/${prefix}/:id/credit_transfer_iban`, (c) => answer(myAccount(c) && TRANSFER))
      .get(`/payments/${type}_contracts/:id/stripe_public_key`, (c) =>
        answer(myAccount(c) && { stripePublicApiKey: CardAccount.health }),
      )
      .post(`/${prefix}/:id/payment_intents`, async (c) => {
        const account = myAccount(c)
        const { amount } = await body(c, payment)
        const canBePaid = () => amount <= account.balance
        if (!canBePaid()) refuse(400, 400, 'amount: more than is due')
        const intent = createIntent(world, {
          account: CardAccount.health,
          owner: account.owner,
          amount,
          debt: `${type}/${account.contractId}`,
          canBePaid,
          onPaid: () => account.receive(amount),
        })
        return answer({ ...intent, status: 'pending' })
      })
  }
}
