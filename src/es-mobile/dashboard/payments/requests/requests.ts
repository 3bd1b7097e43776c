import type { ReimbursementRequest } from '@/api-sdk/es/claims'
import { capitalize } from '@/design-system'
import { formatDate, formatDay, getNumberOfDaysBetweenDates, newestFirst } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import type { EsT } from '../../../typed'
import { REIMBURSEMENT_SPECIALTIES } from '../../claims/specialties'

/** Amounts are in cents. */
export interface Settled {
  amountDue: number
  amountReimbursed: number
  dateReimbursedRequest?: string | null
}

export interface ListedRequest extends ReimbursementRequest {
  requestTitle: string
  icon: string
  /** Named only in a family. */
  careReceiver?: string | null
  /** Absent until the request is done and the server has told its amounts. */
  settled?: Settled
  /** Absent while it isn't known. */
  outcome?: 'fullyReimbursed' | 'partiallyReimbursed' | 'notReimbursed'
}

export const isReimbursementRequestDone = ({ status }: ReimbursementRequest) =>
  status === 'processed_not_paid' || status === 'payment_submitted'

function settlementOf(request: ReimbursementRequest): Settled | undefined {
  const { settlements } = request
  if (!isReimbursementRequestDone(request) || !settlements?.length) return undefined
  return {
    amountDue: settlements.reduce((sum, one) => sum + one.amountInvoicedInCents, 0),
    amountReimbursed: settlements.reduce((sum, one) => sum + one.amountReimbursedByKivoInCents, 0),
    dateReimbursedRequest: settlements.map(({ updatedAt }) => updatedAt).sort(newestFirst)[0],
  }
}

/** The server's word, or else what the sums say. */
function outcomeOf(request: ReimbursementRequest, settled: Settled | undefined): ListedRequest['outcome'] {
  const { reimbursementCoverage: told } = request
  if (!isReimbursementRequestDone(request)) return undefined
  if (told === 'not_reimbursed') return 'notReimbursed'
  if (!settled) return undefined
  const { amountDue, amountReimbursed } = settled
  if (amountReimbursed === 0) return 'notReimbursed'
  const isWhole = told ? told === 'fully_reimbursed' : amountReimbursed >= amountDue
  return isWhole ? 'fullyReimbursed' : 'partiallyReimbursed'
}

export const isAwaitingMoney = ({ status, outcome }: ListedRequest) =>
  status !== 'payment_submitted' && outcome !== 'notReimbursed'

/**
 * Newest first. One without a specialty goes by its number, which counts from the oldest. Whoever is alone on the policy
 * needn't read their own first name, `ownName`, on each.
 */
export function listRequests(
  requests: readonly ReimbursementRequest[],
  ownName: string | null | undefined,
  t: EsT,
) {
  const sorted = [...requests].sort((a, b) => newestFirst(a.createdAt, b.createdAt))
  return sorted.map((request, index): ListedRequest => {
    const specialty = REIMBURSEMENT_SPECIALTIES.find(({ key }) => key === request.specialty?.toLowerCase())
    const settled = settlementOf(request)
    const careReceiver = request.dependent?.firstName
    const numberOfReimbursementRequest = sorted.length - index
    return {
      ...request,
      requestTitle: specialty
        ? t(`app:postCare.reimbursementSpecialty.specialties.${specialty.key}`)
        : t('app:postCare.reimbursementsList.cardTitleIfNotSpecialty', { numberOfReimbursementRequest }),
      icon: specialty && specialty.key !== 'pharmacy' ? specialty.emoji : '📄',
      careReceiver: careReceiver === ownName ? undefined : careReceiver,
      settled,
      outcome: outcomeOf(request, settled),
    }
  })
}

const monthOf = ({ createdAt }: ListedRequest, t: EsT) =>
  capitalize(
    t('app:postCare.reimbursementsList.month', {
      month: formatDate(createdAt, 'mmmm'),
      year: formatDate(createdAt, 'yyyy'),
    }),
  )

/** Those in progress, then the others by month. */
export function sectionsOf(requests: readonly ListedRequest[], t: EsT) {
  const sections = new Map<string, ListedRequest[]>()
  const add = (title: string, request: ListedRequest) =>
    sections.set(title, [...(sections.get(title) ?? []), request])
  for (const request of requests.filter((one) => !isReimbursementRequestDone(one)))
    add(t('app:postCare.reimbursementsList.inProgressSectionHeader'), request)
  for (const request of requests.filter(isReimbursementRequestDone)) add(monthOf(request, t), request)
  return [...sections]
}

export function subtitleOf(request: ListedRequest, today: string, t: EsT) {
  const { createdAt, settled, outcome, noteToUser } = request
  // What is still missing, say. Whoever waits for the money wouldn't open the request to find out.
  if (noteToUser && !isReimbursementRequestDone(request))
    return t('app:postCare.reimbursementDetails.amounts.noteToUser', { noteToUser })
  const date =
    getNumberOfDaysBetweenDates(createdAt, today) === 0
      ? t('app:postCare.reimbursementsList.today')
      : formatDay(createdAt, 'shortDay')
  if (outcome === 'notReimbursed')
    return t('app:postCare.reimbursementsList.cardSubtitleReimbursementDoneNotReimbursed', { date })
  if (!settled)
    return t('app:postCare.reimbursementsList.cardSubtitleReimbursementInProgress', {
      date,
      hour: formatDate(createdAt, 'HH:MM'),
    })
  const amountReimbursedInEuros = formatCentsAmountWithCurrency(settled.amountReimbursed, 2)
  return t(
    `app:postCare.reimbursementsList.cardSubtitleReimbursement${isAwaitingMoney(request) ? 'NotPaidYet' : 'Done'}`,
    { amountReimbursedInEuros, date },
  )
}
