import { RequestType, type ReimbursementRequest } from '@/api-sdk/be/records/reimbursementRequest'
import {
  useReimbursementRequestsQuery,
  useUnblockReimbursementRequestMutation,
} from '@/api-sdk/be/reimbursementRequests'
import { Button, Text, TextArea, VStack } from '@/design-system'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { DONE } from '@/foundation/useSendGuard'
import { formatNumericDay, joinDetails } from '../../../formats/formats'
import { ContactUsLink } from '../../../support/ContactUsLink'
import { useT } from '../../../typed'
import { UploadSlotCard } from '../../documents/queue/UploadSlotCard'
import { useUploadSlots, type Completion } from '../../documents/queue/useUploadSlots'

/** The invoice travels as "claim". */
const FOR_A_CLAIM = ['claim', 'prescription', 'mutuality_document'] as const
const FOR_A_QUOTE = [...FOR_A_CLAIM, 'dental_form', 'medical_imagery', 'detailed_quote'] as const

/** What the member wanted to add. */
export interface Additions {
  explanation: string
  /** These have arrived, whatever became of the request. */
  hasPapers: boolean
}

interface Props {
  request: ReimbursementRequest
  onCompleted(completion: Completion, additions: Additions): void
}

export function UnblockRequestForm({ request, onCompleted }: Props) {
  const t = useT()
  const isQuote = request.requestType === RequestType.Quote
  const types: readonly (typeof FOR_A_QUOTE)[number][] = isQuote ? FOR_A_QUOTE : FOR_A_CLAIM
  const blocked = useReimbursementRequestsQuery()
  const papers = useUploadSlots({
    types,
    beneficiaryId: request.beneficiaryId,
    owner: `request ${request.id}`,
    async isCompleted() {
      const { data } = await blocked.refetch({ throwOnError: true })
      return data !== undefined && !data.some(({ id }) => id === request.id)
    },
  })
  const { mutateAsync: unblockReimbursement } = useUnblockReimbursementRequestMutation()

  const form = useForm({ initialValues: { explanation: '' }, onSubmit: handleReimbursementRequest })
  const hasAdditions = papers.hasFile || Boolean(form.values.explanation.trim())
  useIsUnfinished(hasAdditions, form)

  async function handleReimbursementRequest({ explanation }: { explanation: string }) {
    const completion = await papers.sendWith((ids) =>
      unblockReimbursement({
        reimbursementRequestId: request.id,
        insuranceDocumentId: ids.claim,
        medicalDocumentId: ids.prescription,
        mutualityDocumentId: ids.mutuality_document,
        dentalFormDocumentId: ids.dental_form,
        medicalImageryDocumentId: ids.medical_imagery,
        detailedQuoteDocumentId: ids.detailed_quote,
        textualExplanation: explanation.trim(),
      }),
    )
    onCompleted(completion, { explanation: explanation.trim(), hasPapers: papers.hasFile })
    return DONE
  }

  const footer = (
    <>
      <Button
        size="lg"
        disabled={!hasAdditions}
        progress={form.isSending || papers.isUploading}
        onPress={form.submit}
      >
        {t('app:reimbursementRequests.unblockRequest.send')}
      </Button>
      <SendFailure failure={form.failure}>{t('app:reimbursementRequests.unblockRequest.failed')}</SendFailure>
    </>
  )
  return (
    <StepPage
      title={t(`app:reimbursementRequests.requestTitle.${isQuote ? 'quote' : 'claim'}`)}
      subtitle={joinDetails(formatNumericDay(request.createdAt), request.beneficiaryFirstName)}
      footer={footer}
    >
      <VStack gap="$px12">
        <Text>{t('app:reimbursementRequests.unblockRequest.paragraph')}</Text>
        {types.map((type) => (
          <UploadSlotCard
            key={type}
            title={t(`app:reimbursementRequests.unblockRequest.slot.${type}`)}
            slot={papers.slots[type]}
            isLocked={form.isSending || papers.isUploading}
            onPick={(file) => papers.pick(type, file)}
            onRemove={() => papers.remove(type)}
          />
        ))}
        <TextArea
          {...form.field('explanation')}
          label={t('app:reimbursementRequests.unblockRequest.explanation')}
          minHeight={96}
        />
      </VStack>
      {/* The request doesn't tell which paper it lacks. */}
      <ContactUsLink
        title={t('app:reimbursementRequests.unblockRequest.question')}
        careContext={{ reimbursement_request_id: request.id, dependent_id: request.beneficiaryId }}
      />
    </StepPage>
  )
}
