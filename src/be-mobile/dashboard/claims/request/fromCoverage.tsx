// What the cover's catalogue has to say about a reason.
import { useFlexbenInfoQuery, useHealthCoverageQuery } from '@/api-sdk/be/cover'
import type { HealthCoverage } from '@/api-sdk/be/records/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import type { ReimbursementReasonItem } from '@/api-sdk/be/records/reimbursementReason'
import { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import type { Id } from '@/api-sdk/core'
import { Alert } from '@/design-system'
import { useT } from '../../../typed'
import { useCoverageItem } from '../../coverage/catalogue/useCoverageItems'
import { listedUnder, type CoverageCategoryEnum } from '../../coverage/categories'
import { WaitingPeriodBanner } from '../../coverage/delays/WaitingPeriodBanner'
import { useLinkedCare } from '../../coverage/item/ContextualCoverage'
import { CoverageAccordionBlock } from '../../coverage/item/CoverageAccordionBlock'
import { PreCareNotCovered } from '../../coverage/PreCareNotCovered'
import { useClaim } from '../context'
import { EarlierCover } from '../EarlierCover'
import { ITEM_OF_REASON } from '../reasons/itemOfReason'
import { FALLBACK_REASON, SPECIALIST_CONSULTATION } from '../reasons/ownReasons'
import { slotsFor, type Slot } from '../slots'

const useCoverageItemFromReason = (reason: string) => useCoverageItem(ITEM_OF_REASON.get(reason))

export function CoverageWaitingPeriodBanner({
  beneficiaryId,
  reason,
}: {
  beneficiaryId: Id
  reason: string
}) {
  const block = useCoverageItemFromReason(reason)?.content.blocks.find(
    (block) => block.type === 'waitingPeriod',
  )
  return block && <WaitingPeriodBanner beneficiaryId={beneficiaryId} i18Key={block.content} />
}

interface OutsideCoverProps {
  person: BeDependent
  reason: string
}

const useIsSettled = ({ user }: BeDependent) =>
  useFlexbenInfoQuery(user.id).data?.isFlexbenCoverageOnHold === false

/** For care that the person's cover doesn't hold by itself. The claim can be sent all the same. */
export function CareOutsideCover({ person, reason }: OutsideCoverProps) {
  const item = useCoverageItemFromReason(reason)
  const { data: cover } = useHealthCoverageQuery(person.user.id)
  const isSettled = useIsSettled(person)
  if (!cover || !isSettled || item?.isVisible?.(cover, false) !== false) return null
  return <UncoveredCare {...{ person, cover, category: item.category }} />
}

interface UncoveredProps {
  person: BeDependent
  cover: HealthCoverage
  category: CoverageCategoryEnum
}

function UncoveredCare({ cover, ...care }: UncoveredProps) {
  const { events, isKnown } = useLinkedCare(care)
  return (
    isKnown &&
    !events.length && (
      <>
        <PreCareNotCovered beneficiary={care.person.user} healthCoverage={cover} />
        <EarlierCover person={care.person} />
      </>
    )
  )
}

/** Care that belongs to a stay or a severe illness may be paid better. Only the member knows that it does, and can say so below. */
export function LinkedCare({ person, item }: { person: BeDependent; item: ReimbursementReasonItem }) {
  const t = useT()
  const isSettled = useIsSettled(person)
  const { events } = useLinkedCare({ person, category: listedUnder(item.category) })
  // The bill for a stay names the stay itself.
  if (!isSettled || item.reason === 'hospitalization') return null
  return events.map(({ kind }) => (
    <Alert
      key={kind}
      variant="informative"
      icon={null}
      description={t(`app:postCare.getReimbursed.linkedCare.${kind}`)}
    />
  ))
}

/** Other care goes under these too. The fund pays a part of most, and some, such as speech therapy, needs a prescription. */
const COLLECTIVE_REASONS = [SPECIALIST_CONSULTATION.reason, FALLBACK_REASON.reason]

/** The places of a claim: for what the list of papers asks, and for what else the cover's pages tell to send. */
export function useSlots() {
  const { requestType, item } = useClaim().claim
  const { reason, documentsToUpload } = item
  const blocks = useCoverageItemFromReason(reason)?.content.blocks ?? []
  if (requestType === RequestType.Quote) return slotsFor(documentsToUpload)

  const named = blocks.flatMap((block) => (block.type === 'accordion' && block.besidesInvoice) || [])
  if (COLLECTIVE_REASONS.includes(reason)) named.push('mutuality_document', 'prescription')
  const optional = named.map((type) => ({ documentClassType: type, documentType: type, isMandatory: false }))
  return slotsFor([...documentsToUpload, ...optional])
}

const DESCRIBED_DOCUMENTS = [
  ['invoice', 'invoice'],
  ['mutualityDocument', 'mutuality'],
  ['detailedQuote', 'quote'],
  ['dentalForm', 'dentalForm'],
] as const

/** What each of the papers must show. */
export function DocumentDetailsHelp({ reason, slots }: { reason: string; slots: Slot[] }) {
  const item = useCoverageItemFromReason(reason)
  const { requestType } = useClaim().claim
  if (!item) return null
  const accordions = item.content.blocks.filter((block) => block.type === 'accordion')
  return DESCRIBED_DOCUMENTS.map(([slot, described]) => {
    // A quote comes before the care, so the fund has no statement of it yet.
    if (described === 'mutuality' && requestType === RequestType.Quote) return null
    const block =
      slots.includes(slot) && accordions.find(({ describedDocument }) => describedDocument === described)
    return block && <CoverageAccordionBlock key={slot} block={block} itemId={item.id} />
  })
}
