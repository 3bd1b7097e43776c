import type { CareEvent } from '@/api-sdk/be/records/careEvent'
import type { JournalHospitalizationDeclaration } from '@/api-sdk/be/records/hospitalization'
import type { FamilyBalance } from '@/api-sdk/be/records/overpayment'
import type { ReimbursementRequest } from '@/api-sdk/be/records/reimbursementRequest'
import type { JournalSevereIllness } from '@/api-sdk/be/records/severeIllness'
import { hasStarted } from '@/foundation/dates'
import type { JournalRow } from '@/shared/common-mobile/journal/sections'
import type { StayStatus } from '../../../formats/statuses'
import { repayableBalances } from '../../../member/debts'
import { CareEventListItem } from '../../documents/CareEventListItem'
import { rowDate } from '../homeList'
import { HospitalizationDeclarationListItem, OverpaymentListItem, SevereIllnessListItem } from './listItems'
import { ReimbursementRequestListItem } from './ReimbursementRequestListItem'

/** A source that hasn't answered is missing. */
interface Records {
  careEvents?: CareEvent[]
  declarations?: JournalHospitalizationDeclaration[]
  illnesses?: JournalSevereIllness[]
  endingIllnesses: Set<number>
  requests?: ReimbursementRequest[]
  balance?: FamilyBalance
}

type NameOf = (record: { insuranceProfileId: number | null }) => string | undefined
type StatusOf = (stay: JournalHospitalizationDeclaration) => StayStatus

/** Gives each record its date, and says which run now and which wait for the member. */
export const journalRows = (
  { careEvents = [], declarations = [], illnesses = [], endingIllnesses, requests = [], balance }: Records,
  nameOf: NameOf,
  statusOf: StatusOf,
  today: string,
): JournalRow[] => [
  ...careEvents.map((item) => ({
    type: 'care',
    key: JSON.stringify(item.key),
    date: rowDate(item.startDate),
    isNow: item.status !== 'validated',
    render: () => <CareEventListItem item={item} dependentFirstName={nameOf(item)} />,
  })),
  ...declarations.map((item) => ({
    type: 'declaration',
    key: item.id,
    date: rowDate(item.plannedAt),
    // One that is still to come is on top anyway.
    isNow: statusOf(item) === 'in_review' && !!item.plannedAt && hasStarted(item.plannedAt, today),
    isActionRequired: statusOf(item) === 'more_information_required',
    render: () => <HospitalizationDeclarationListItem item={item} dependentFirstName={nameOf(item)} />,
  })),
  ...illnesses.map((item) => ({
    type: 'illness',
    key: item.id,
    date: rowDate(item.startDate),
    isActionRequired: endingIllnesses.has(item.id),
    render: () => <SevereIllnessListItem item={item} dependentFirstName={nameOf(item)} />,
  })),
  ...requests.map((request) => ({
    type: 'request',
    key: request.id,
    date: rowDate(request.createdAt),
    isActionRequired: !request.isArchived,
    render: () => <ReimbursementRequestListItem reimbursementRequest={request} />,
  })),
  ...repayableBalances(balance).map((overpayment) => ({
    type: 'overpayment',
    key: overpayment.userId,
    date: rowDate(overpayment.lastOverpaymentEvent?.eventCreatedAt),
    isActionRequired: true,
    render: () => <OverpaymentListItem overpayment={overpayment} />,
  })),
]
