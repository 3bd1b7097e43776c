import { retrievePaymentIntent } from '@stripe/stripe-react-native'
import { fireEvent, screen } from '@testing-library/react-native'
import { frAccounts } from '@local-server/fr/billing/accounts'
import { frMembers } from '@local-server/fr/members'
import { answer, day } from '@local-server/http'
import { billedOn } from '@test/frBilling'
import { openFrApp, readPage } from '@test/frPages'
import { withLocalServer } from '@test/server'
import { queryClient } from '@/api-sdk/core'
import { getContractUrlPrefix } from '@/api-sdk/fr/individual/contractHelpers'
import { formatDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { unfinishedPayments } from '@/shared/common-mobile/payments/unfinishedPayments'
import { noteSignature } from '../../signing/signed'

jest.setTimeout(120_000)
const server = withLocalServer()

type Billed = ReturnType<typeof billedOn>
type Contract = Parameters<typeof billedOn>[1]

async function bill({ contractId, contractType }: Contract, { history }: Billed, balance: number) {
  const contract = `/${getContractUrlPrefix(contractType)}/${contractId}`
  const answers = {
    '*/billing_history': history,
    [`${contract}/balance`]: { balanceWithoutControlledDebt: balance },
    [`${contract}/credit_transfer_iban`]: { iban: 'FR2899999004510000004510064' },
    '*/stripe_public_key': { stripePublicApiKey: 'pk' },
    ...(contractType === 'policy_direct_billing' && {
      '*/direct_billing_settings': {
        contractIsDirectBilling: true,
        directBillingContract: { id: contractId, isSigned: true },
      },
    }),
  }
  for (const [path, body] of Object.entries(answers)) server.fault({ path, body: await answer(body).json() })
  queryClient.clear()
}

const OWN_PAGES: Partial<Record<Contract['contractType'], string>> = {
  health: 'IndividualTermination',
  policy_direct_billing: 'DirectBillingCardPayment',
}

/** After the refused debit, the next invoice, its debit, and the bank’s answer. */
const DAYS = [3, 28, 31, 34].map((today) => ({ today, isPaid: false }))
const PAID_DAYS = [28, 31].map((today) => ({ today, isPaid: true }))

test.each<[string, number, Contract]>([
  ['an employee with an option', 101, { contractId: 451, contractType: 'policy_option', premium: 2250 }],
  [
    'one who pays for a family',
    171,
    { contractId: 1701, contractType: 'policy_direct_billing', premium: 3500 },
  ],
  ['a self-employed member', 160, { contractId: 561, contractType: 'health', premium: 7900 }],
  ['one on unpaid leave', 157, { contractId: 1901, contractType: 'policy_unpaid_leave', premium: 9000 }],
])('%s reads the same sum on each page, until it is paid', async (_, id, contract) => {
  server.signIn(id)
  await openFrApp()
  const sum = formatCentsAmountWithCurrency(contract.premium)
  const own = OWN_PAGES[contract.contractType]
  for (const { today, isPaid } of [...DAYS, ...PAID_DAYS]) {
    const billed = billedOn(today, contract, isPaid ? { pays: { on: 3, amount: contract.premium } } : {})
    const refused = billed.history.payments.find(({ status }) => status === 'failed')!
    for (const balance of new Set([billed.overdue, billed.open])) {
      await bill(contract, billed, balance)
      const pages = [
        await readPage('BillingRecovery', contract),
        await readPage('PaymentDetails', { paymentId: refused.id }),
        ...(own ? [await readPage(own)] : []),
      ]
      const asked = pages.map((page) => /(?:Pay|have) (€[\d.]+) (?:by card|to pay)/.exec(page)?.[1])
      expect({ today, balance, asked }).toEqual({
        today,
        balance,
        asked: pages.map(() => (isPaid ? undefined : sum)),
      })
      expect(pages[0]!.includes('You have nothing to pay')).toBe(isPaid)
      expect(pages.slice(0, 2).map((page) => page.includes('IBAN'))).toEqual([!isPaid, !isPaid])
      // The next premium is debited again.
      expect(pages.join()).not.toContain('Your card will also be used')
    }
  }
})

test('whoever replaces an expired card learns that the premium it didn’t pay is still due', async () => {
  server.signIn(171)
  await openFrApp()
  const family = { contractId: 1701, contractType: 'policy_direct_billing', premium: 3500 } as const
  const billed = billedOn(3, family)
  for (const payment of billed.history.payments) payment.type = 'payment_card'
  await bill(family, billed, billed.overdue)
  expect(await readPage('UpdatePaymentCardSuccess', { currentCardId: null })).toContain(
    'You still have €35 to pay',
  )
})

test('whoever signs for another account after a refused debit learns that its premium is still due', async () => {
  server.signIn(101)
  await openFrApp()
  const contract = { contractId: 451, contractType: 'policy_option' }
  expect(await readPage('BillingRecovery', contract)).toContain('Check or change them')
  noteSignature({ iban: 'FR7630006000011234567890189' })
  expect(await readPage('UpdateBillingIbanSuccess')).toContain('You still have €22.50 to pay')
  const page = await readPage('BillingRecovery', contract)
  expect([page.includes('Pay €22.50 by card'), page.includes('Check or change them')]).toEqual([true, false])
  const { payments } = server.world.state(frAccounts).find(({ owner }) => owner === 101)!
  expect(await readPage('PaymentDetails', { paymentId: payments.at(-1)!.id })).toContain(
    'What happened?Incorrect bank account€22.50 to pay',
  )
})

const option = { contractId: 451, contractType: 'policy_option', premium: 2250 } as const

test('in portability, a refused premium is still due, and no other account is asked for debits that won’t come', async () => {
  await server.control('/fr/members/101/switches/portability-begins')
  server.signIn(101)
  await openFrApp()
  const { payments } = server.world.state(frAccounts).find(({ contractId }) => contractId === 451)!
  const { id: paymentId } = payments.find(({ status }) => status === 'failed')!
  for (const page of [
    await readPage('BillingRecovery', option),
    await readPage('PaymentDetails', { paymentId }),
  ]) {
    expect(page).toContain('Pay €22.50 by card')
    expect(page).not.toContain('next payment')
  }
})

test.each([
  ['formal_notice_sent', 'benefits_suspended', 'will be suspended', false],
  ['contract_terminated', null, 'The sum is still due', true],
])('after the cover, and after "%s", what is due stays due', async (currentStep, nextStep, words, isSaid) => {
  const { profile, states } = server.world.state(frMembers).byId(101)!
  for (const one of [profile!.currentPolicy!, ...states])
    Object.assign(one, { endDate: day(-1), isEnded: true })
  server.signIn(101)
  await openFrApp()
  const page = await readPage('BillingRecovery', {
    ...option,
    unpaidInvoiceStatus: { currentStep, nextStep },
  })
  expect([page.includes('Pay €22.50 by card'), page.includes(words)]).toEqual([true, isSaid])
})

test('whoever has seen the next debit pass reads which one was refused', async () => {
  server.signIn(101)
  await openFrApp()
  const billed = billedOn(40, option)
  await bill(option, billed, billed.overdue)
  expect(await readPage('BillingRecovery', option)).toContain(
    `€22.50 to payRefused payment: ${formatDay(day(-40), 'date')}`,
  )
})

test('a closed account refuses the debits of two contracts: with one premium paid, the other is still named', async () => {
  server.signIn(171)
  await openFrApp()
  const family = { contractId: 1701, contractType: 'policy_direct_billing', premium: 3500 } as const
  const [paid, unpaid] = [billedOn(3, family, { pays: { on: 3, amount: 3500 } }), billedOn(3, option)]
  await bill(option, unpaid, unpaid.overdue)
  const lists = ['payments', 'invoices', 'contractsBillingHistory'] as const
  const both = lists.map((list) => [list, [...paid.history[list], ...unpaid.history[list]]])
  const history = { ...unpaid.history, ...Object.fromEntries(both) }
  server.fault({ path: '*/billing_history', body: await answer(history).json() })
  expect(await readPage('UpdateBillingIbanSuccess')).toContain('You still have €22.50 to pay')
})

test.each([
  [1, 'You have nothing to payYour payment went through'],
  [5, 'Pay €22.50 by card'],
])(
  'three days after a refused debit, a payment of %i days ago whose answer was lost: %s',
  async (days, words) => {
    const since = Date.now() - days * 24 * 3600 * 1000
    const intent = { customerId: 'c', customerEphemeralKeySecret: 'e', paymentIntentClientSecret: 'pi_1' }
    const account = { publishableKey: 'pk', urlScheme: 'kivomobile://' }
    await unfinishedPayments.keep('premium-policy_option-451', {
      amount: 2250,
      owed: 2250,
      madeAt: since,
      since,
      account,
      intent,
    })
    jest.mocked(retrievePaymentIntent).mockResolvedValue({ paymentIntent: { status: 'Succeeded' } } as never)
    server.signIn(101)
    await openFrApp()
    await bill(option, billedOn(3, option), 2250)
    await readPage('BillingRecovery', option)
    expect(await readPage('BillingRecovery', option)).toContain(words)
  },
)

test('a premium that was paid elsewhere while the page lay open isn’t charged again, though the next one is due', async () => {
  server.signIn(101)
  await openFrApp()
  const billed = billedOn(28, option)
  await bill(option, billed, billed.open)
  await readPage('BillingRecovery', option)
  const since = billedOn(28, option, { pays: { on: 28, amount: 2250 } })
  server.fault({
    path: '/policy_option_contracts/451/balance',
    body: { balanceWithoutControlledDebt: since.open },
  })
  fireEvent.press(screen.getByText('Pay €22.50 by card'))
  await screen.findByText(/^The payment didn’t go through/)
  expect(server.requests.join()).not.toContain('payment_intents')
})

test('a debt that was settled elsewhere isn’t charged again, though the server then leaves the sum out', async () => {
  server.signIn(101)
  await openFrApp()
  await bill(option, billedOn(3, option), 2250)
  await readPage('BillingRecovery', option)
  server.fault({ path: '/policy_option_contracts/451/balance', body: {} })
  fireEvent.press(screen.getByText('Pay €22.50 by card'))
  await screen.findByText('You have nothing to pay')
  expect(server.requests.join()).not.toContain('payment_intents')
})

test('whoever can’t pay a part of the balance by card reads so, and finds the account for a transfer', async () => {
  server.signIn(101)
  await openFrApp()
  const billed = billedOn(28, option)
  await bill(option, billed, billed.open)
  server.fault({ path: '/policy_option_contracts/451/payment_intents', status: 400 })
  await readPage('BillingRecovery', option)
  fireEvent.press(screen.getByText('Pay €22.50 by card'))
  await screen.findByText(/^The payment didn’t go through.+choose another way to pay/)
  screen.getByText('IBAN')
})

test('a partner reads nothing of it', async () => {
  server.signIn(102)
  await openFrApp()
  const pages = [
    await readPage('BillingRecovery', { contractId: 451, contractType: 'policy_option' }),
    await readPage('Payments'),
  ]
  expect(pages.join(' ')).not.toMatch(/€|premium|unpaid/)
})
