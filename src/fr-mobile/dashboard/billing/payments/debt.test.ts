import { day } from '@local-server/http'
import { billedOn } from '@test/frBilling'
import type { BilledContract, BillingHistory, Payment } from '@/api-sdk/fr/individual/billingHistory'
import { contractToPay, getDebt, listInvoicesToDebit } from './debt'

const contract = { contractId: 451, contractType: 'policy_option', premium: 2250 } as const
const dueOf = (history: BillingHistory, balance: number) => getDebt(history, contract, balance).due

// The balance may hold every open invoice, or only what is overdue.
test.each<[string, Parameters<typeof billedOn>[2]]>([
  ['nothing is paid', {}],
  ['the next debit is refused too', { isRefusedAgain: true }],
  ['€10 are credited', { pays: { on: 5, amount: 1000 } }],
  ['it is paid while the next debit is under way', { pays: { on: 31, amount: 2250 } }],
  ['debits are suspended until another account is signed for', { suspendedUntil: 20 }],
])('on each day after a refused debit, only what no debit takes is due: %s', (_, turns) => {
  const wrong = []
  for (let today = 3; today < 63; today++) {
    const { history, overdue, open } = billedOn(today, contract, turns)
    const dues = [dueOf(history, overdue), dueOf(history, open)]
    if (dues.some((due) => due !== overdue)) wrong.push({ today, overdue, dues })
    for (const payment of history.payments) {
      const invoice = history.invoices.find(({ id }) => id === payment.id)!
      const isOwed = invoice.settlementStatus !== 'fully_settled'
      if (payment.status === 'failed' && Boolean(contractToPay(history, payment)) !== isOwed)
        wrong.push({ today, payment })
    }
  }
  expect(wrong).toEqual([])
})

test.each([
  ['waits for its debit', 28, 1],
  ['is being debited', 31, 0],
])('the newest invoice %s: %i days after a refused debit, %i is to come', (_, today, count) => {
  expect(listInvoicesToDebit(billedOn(today, contract).history)).toHaveLength(count)
})

type Changed = Partial<BillingHistory> & { contract?: Partial<BilledContract> }
const undated = { issuedDate: '', createdAt: '' }

// The refused debit was 28 days ago, and the next invoice came yesterday.
test.each<[string, (history: BillingHistory) => Changed, [balance: number, due: number][]]>([
  ['a balance below 0', () => ({}), [[-1500, 0]]],
  ['a balance that no invoice explains', () => ({}), [[9999, 7749]]],
  ['nothing is listed', () => ({ invoices: [], payments: [] }), [[2250, 2250]]],
  [
    'invoices without dates of issue',
    ({ invoices }) => ({ invoices: invoices.map((one) => ({ ...one, ...undated })) }),
    [
      [2250, 2250],
      [4500, 2250],
    ],
  ],
  [
    'the refused payment isn’t listed',
    ({ payments }) => ({ payments: payments.filter(({ status }) => status !== 'failed') }),
    [
      [2250, 2250],
      [4500, 2250],
    ],
  ],
  // Nobody may have signed for it, and a card may be the only way to join.
  [
    'a first premium, which no debit has tried to take',
    ({ invoices }) => ({ invoices: invoices.slice(-1), payments: [] }),
    [[2250, 2250]],
  ],
  ['a contract that is paid by card', () => ({ contract: { paymentMethod: null } }), [[4500, 4500]]],
  [
    'the refused premium is debited again',
    ({ payments }) => ({ payments: [...payments, { ...payments.at(-1)!, id: 9, status: 'pending' }] }),
    [
      [2250, 0],
      [4500, 0],
    ],
  ],
  [
    'a refused part of a sum that is paid in parts',
    ({ invoices, payments }) => ({
      invoices: invoices.filter(({ id }) => id !== payments.at(-1)!.id),
      payments: payments.map((one) => (one.status === 'failed' ? { ...one, invoice: null } : one)),
      installmentPlans: [{ installments: [{ dueDate: day(-28), amount: 1125 }] }],
    }),
    [
      [1125, 1125],
      [3375, 1125],
    ],
  ],
])('%s', (_, change, sums) => {
  const { history } = billedOn(28, contract)
  const { contract: changed, ...fields } = change(history)
  const all = { ...history, ...fields }
  all.contractsBillingHistory = history.contractsBillingHistory.map((one) => ({
    contract: { ...one.contract, ...changed },
    payments: all.payments,
  }))
  expect(sums.map(([balance]) => [balance, dueOf(all, balance)])).toEqual(sums)
})

test.each<[string, Partial<Payment>, boolean]>([
  ['an instalment, whose invoice no payment names', { invoice: null, installment: {} }, true],
  ['an instalment that was paid since', { invoice: null, installment: { dueDate: day(-40) } }, false],
  ['a kind of contract that is newer than the app', { contractType: 'pet' as 'health' }, false],
])('once the next debit has passed, a refused payment can still be paid: %s', (_, fields, canBePaid) => {
  const { history } = billedOn(40, contract)
  history.installmentPlans = [{ installments: [{ dueDate: day(-40), paymentId: 8 }] }]
  const refused = history.payments.find(({ status }) => status === 'failed')!
  expect(contractToPay(history, { ...refused, ...fields }) !== null).toBe(canBePaid)
})
