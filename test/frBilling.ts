import { day } from '@local-server/http'
import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import { PaymentStatus } from '@/api-sdk/fr/enums/payments'
import type { BillingHistory, Invoice, Payment } from '@/api-sdk/fr/individual/billingHistory'

interface Contract {
  contractId: number
  contractType: ContractType
  /** In cents a month. */
  premium: number
}

/** What follows a refused debit. All days are counted from that debit. */
interface Turns {
  /** The bank refuses the next debit too. */
  isRefusedAgain?: boolean
  /** Nothing is debited until then. */
  suspendedUntil?: number
  /** What the member pays of the refused premium, and when. */
  pays?: { on: number; amount: number }
}

const MONTHS = [-2, -1, 0, 1, 2]

/**
 * What somebody is billed, as it stands so many days after a refused debit. Each month has an invoice, three days later its
 * debit, and three days after that the bank's answer.
 */
export function billedOn(today: number, { contractId, contractType, premium }: Contract, turns: Turns = {}) {
  const { isRefusedAgain, suspendedUntil = 0, pays } = turns
  const isSuspendedOn = (one: number) => one > 0 && one < suspendedUntil
  const dateOf = (one: number) => day(one - today)

  const bills = MONTHS.filter((month) => 30 * month - 3 <= today).map((month) => {
    const debit = 30 * month
    const isRefused = month === 0 || (month === 1 && isRefusedAgain)
    const answer = isRefused ? PaymentStatus.Failed : PaymentStatus.Succeeded
    const outcome = today < debit + 3 ? PaymentStatus.Pending : answer
    const status = debit <= today && !isSuspendedOn(debit) ? outcome : undefined
    const paid = month === 0 && pays && today >= pays.on ? pays.amount : 0
    const left = status === 'succeeded' ? 0 : premium - paid
    return {
      id: contractId * 100 + month + 3,
      date: dateOf(debit - 3),
      debitDate: dateOf(debit),
      status,
      left,
    }
  })
  const payments = bills.flatMap(({ id, debitDate, status }): Payment[] =>
    status
      ? [
          {
            id,
            contractType,
            amount: premium,
            status,
            type: 'sepa_debit',
            paymentDate: debitDate,
            invoice: { id },
          },
        ]
      : [],
  )
  const invoices = bills.map(({ id, date, left }): Invoice => {
    const settlementStatus = left < premium ? 'partially_settled' : null
    return {
      id,
      contractType,
      amount: premium,
      eventDate: date,
      issuedDate: date,
      createdAt: date,
      settlementStatus: left ? settlementStatus : 'fully_settled',
    }
  })
  const contract = {
    id: contractId,
    paymentMethod: 'sepa_debit',
    debitsSuspensionDate: isSuspendedOn(today) ? dateOf(3) : null,
  } as const
  const history: BillingHistory = {
    payments,
    invoices,
    installmentPlans: [],
    contractsBillingHistory: [{ contract, payments }],
  }
  const sumOf = (some: typeof bills) => some.reduce((sum, { left }) => sum + left, 0)
  return { history, overdue: sumOf(bills.filter(({ status }) => status === 'failed')), open: sumOf(bills) }
}
