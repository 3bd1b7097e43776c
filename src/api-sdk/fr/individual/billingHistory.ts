import { isDefined } from '@/foundation/isDefined'
import { ifMissing, orElse, query, url, type Api, type Id } from '../../core'
import type { ContractType } from '../enums/contracts'
import type {
  CardPaymentFailureReason,
  ContractPaymentMethod,
  InvoiceSettlementStatus,
  PaymentDisputeReason,
  PaymentStatus,
  PaymentType,
} from '../enums/payments'
import { QueryKeyTag } from '../keys'

// All amounts are in cents, and all dates are days.

export interface Payment {
  id: Id
  contractType: ContractType
  amount?: number | null
  status: PaymentStatus
  type: PaymentType
  paymentDate: string
  /** Why the bank rejected a direct debit. */
  disputeReason?: PaymentDisputeReason | null
  /** Why a card was declined. */
  failureReason?: CardPaymentFailureReason | null
  /** What it settles: an invoice, or a part of a sum that is paid over several months. */
  invoice?: { id: Id; eventDate?: string | null } | null
  installment?: { dueDate?: string | null } | null
}

export interface Invoice {
  id: Id
  contractType: ContractType
  amount: number
  /** Unpaid without one of these. */
  settlementStatus?: InvoiceSettlementStatus | null
  eventDate: string
  issuedDate: string
  createdAt: string
}

export interface Installment {
  dueDate: string
  amount?: number | null
  /** Set once it is paid. */
  paymentId?: Id | null
}

export interface BilledContract {
  id: Id
  paymentMethod?: ContractPaymentMethod | null
  /** Set while nothing is debited. */
  debitsSuspensionDate?: string | null
  /** The insurer's account for a bank transfer. */
  creditTransferIban?: string | null
  creditTransferBic?: string | null
}

export interface ContractBillingHistory {
  contract: BilledContract
  payments: { id: Id }[]
}

export interface BillingHistory {
  payments: Payment[]
  invoices: Invoice[]
  installmentPlans: { installments: Installment[] }[]
  contractsBillingHistory: ContractBillingHistory[]
}

type Purpose = 'id' | 'contractType' | 'amount'
type ReceivedInvoice = Omit<Invoice, Purpose> & { [Field in Purpose]?: Invoice[Field] | null }

/** Without one of these, nobody could tell whether it is paid. The contract's balance counts it all the same. */
const hasPurpose = (invoice: ReceivedInvoice): invoice is Invoice =>
  isDefined(invoice.id) && isDefined(invoice.contractType) && isDefined(invoice.amount)

/** What a member is billed. It is never saved: a debt from the last visit may be paid by now. */
export const useIndividualBillingHistoryQuery = query((userId: Id) => ({
  key: [QueryKeyTag.IndividualApi, { userId }, 'IndividualBillingHistory'],
  get: url<
    Omit<BillingHistory, 'invoices'> & { invoices: ReceivedInvoice[] }
  >`/users/${userId}/billing_history`,
  shape: {
    payments: ifMissing(
      [
        {
          id: 'id',
          contractType: 'string',
          'amount?': 'number',
          status: 'string',
          type: 'string',
          paymentDate: 'string',
          'disputeReason?': 'string',
          'failureReason?': 'string',
          'invoice?': orElse({ id: 'id', 'eventDate?': 'string' }, null),
          'installment?': { 'dueDate?': 'string' },
        },
      ],
      [],
    ),
    invoices: ifMissing(
      [
        {
          'id?': 'id',
          'contractType?': 'string',
          'amount?': 'number',
          'settlementStatus?': 'string',
          eventDate: 'string',
          issuedDate: orElse('string', ''),
          createdAt: orElse('string', ''),
        },
      ],
      [],
    ),
    installmentPlans: ifMissing(
      [{ installments: [{ dueDate: 'string', 'amount?': 'number', 'paymentId?': 'id' }] }],
      [],
    ),
    contractsBillingHistory: ifMissing(
      [
        {
          contract: {
            id: 'id',
            'paymentMethod?': 'string',
            'debitsSuspensionDate?': 'string',
            'creditTransferIban?': 'string',
            'creditTransferBic?': 'string',
          },
          payments: ifMissing([{ id: 'id' }], []),
        },
      ],
      [],
    ),
  },
  pick: ({ invoices, ...history }): BillingHistory => ({ ...history, invoices: invoices.filter(hasPurpose) }),
  rule: 'fixed',
  saved: false,
  own: { staleTime: 0 },
}))

/** Gives the address of a local PDF. */
export const downloadInvoice = (api: Api, invoiceId: Id) =>
  api.fileDownload(url`/invoices/${invoiceId}/pdf`, { bustCache: true })
