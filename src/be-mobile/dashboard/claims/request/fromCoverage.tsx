// What the cover's catalogue has to say about a reason.
import { useFlexbenInfoQuery, useHealthCoverageQuery } from '@/api-sdk/be/cover'
import type { HealthCoverage } from '@/api-sdk/be/records/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import type { Id } from '@/api-sdk/core'
import type { CoverageItemId } from '../../coverage/catalogue/ids'
import { useCoverageItem } from '../../coverage/catalogue/useCoverageItems'
import type { CoverageCategoryEnum } from '../../coverage/categories'
import { WaitingPeriodBanner } from '../../coverage/delays/WaitingPeriodBanner'
import { ContextualCoverage, useLinkedCare } from '../../coverage/item/ContextualCoverage'
import { CoverageAccordionBlock } from '../../coverage/item/CoverageAccordionBlock'
import { PreCareNotCovered } from '../../coverage/PreCareNotCovered'
import { EarlierCover } from '../EarlierCover'
import type { Slot } from '../slots'

const ITEM_OF_REASON = new Map<string, CoverageItemId>([
  ['doctor_visit', 'doctor'],
  ['specialist_consultation', 'specialist'],
  ['physiotherapy', 'physiotherapist'],
  ['psychology', 'psychologist'],
  ['osteopathy', 'osteopath'],
  ['glasses', 'glasses'],
  ['medicines', 'medicines'],
  ['hospitalization', 'hospitalization'],
  ['orthodontic_treatment', 'braces'],
  ['dental_implants', 'dentalProstheses'],
  ['dental_crowns', 'dentalProstheses'],
  ['dental_prosthesis', 'dentalProstheses'],
  ['periodontal_treatment', 'dentalCare'],
])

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

/** For care that the person's cover doesn't hold by itself. The claim can be sent all the same. */
export function CareOutsideCover({ person, reason }: OutsideCoverProps) {
  const item = useCoverageItemFromReason(reason)
  const { data: cover } = useHealthCoverageQuery(person.user.id)
  const isSettled = useFlexbenInfoQuery(person.user.id).data?.isFlexbenCoverageOnHold === false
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
  if (events.length) return <ContextualCoverage {...care} />
  return (
    isKnown && (
      <>
        <PreCareNotCovered beneficiary={care.person.user} healthCoverage={cover} />
        <EarlierCover person={care.person} />
      </>
    )
  )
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
  if (!item) return null
  const accordions = item.content.blocks.filter((block) => block.type === 'accordion')
  return DESCRIBED_DOCUMENTS.map(([slot, described]) => {
    const block =
      slots.includes(slot) && accordions.find(({ describedDocument }) => describedDocument === described)
    return block && <CoverageAccordionBlock key={slot} block={block} itemId={item.id} />
  })
}
