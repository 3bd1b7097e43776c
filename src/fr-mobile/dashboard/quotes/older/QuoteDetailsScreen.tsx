import { RatedFeature } from '@/api-sdk/fr/profile/feedback'
import { Alert, Button, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { usePostFeedback } from '../../help/feedback/usePostFeedback'
import { UserFeedbackIsPageClear } from '../../help/feedback/UserFeedbackIsPageClear'
import { useAppSelector } from '../../../store/hooks'
import { getSubmittedFeedbackHealthDocument } from '../../../store/userFeedback'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { useDeleteDocument } from '../../claims/document-details/useDeleteDocument'
import { getDocumentListItemTagInfo } from '../../papers/sent/documentTags'
import { StatusTag } from '../../papers/sent/StatusTag'
import { QuoteDocuments, type QuoteProps } from '../QuoteDocuments'
import { QuoteFrame } from '../QuoteFrame'
import { useQuoteDocument } from '../useQuoteDocument'
import { QuoteNotRefundedAlert, QuoteRejectionReason } from '../page/alerts'
import { isQuoteNotRefunded } from '../page/rules'
import { getOlderRejection, getQuoteState, TALKING_POINTS } from './rules'

export default function QuoteDetailsScreen({ route }: FrScreen<'QuoteDetails'>) {
  const open = useOpen()
  const { documents, document } = useQuoteDocument(route.params.quoteInsuranceDocumentId)
  if (!document) return <PendingPage queries={[documents]} mayBeGone />
  return <Details document={document} open={open} />
}

function Details({ document, open }: QuoteProps) {
  const t = useT()
  const { trackEvent } = useTracking()
  const state = getQuoteState(document)
  const removalType = state === 'unseen' ? 'cancel' : 'delete'
  const { confirmation, isDeleting } = useDeleteDocument(document, {
    buttonName: 'delete_quote',
    deletedText: t('app:quoteDetailsScreen.toast.deleted'),
    failedText: t('app:quoteDetailsScreen.toast.notDeleted'),
    onDeleted: open('InsuranceTab'),
  })
  const handleDelete = open('DocumentDeleteConfirmationModal', {
    ...confirmation,
    removalType,
    documentNumber: undefined,
    talkingPoints: TALKING_POINTS[state].map((key) => t(key)),
  })

  return (
    <QuoteFrame
      quoteId={document.policyScopedId}
      footer={<StatusTag tag={getDocumentListItemTagInfo(document, t)} />}
    >
      <VStack gap="$px8">
        {state === 'validated' &&
          (isQuoteNotRefunded(document) ? (
            <QuoteNotRefundedAlert />
          ) : (
            <Alert variant="informative">{t('app:quoteDetailsScreen.validated')}</Alert>
          ))}
        {state === 'rejected' && (
          <QuoteRejectionReason
            rejection={getOlderRejection(document)}
            open={open}
            onResend={() =>
              trackEvent({
                name: 'link_clicked',
                properties: { name: 'open_document_uploader', page: 'document_details' },
              })
            }
          />
        )}
        {state === 'unseen' && !document.isTerminal && (
          <Alert variant="informative">{t('app:quoteDetailsScreen.unseen')}</Alert>
        )}
        <QuoteDocuments document={document} open={open} showTag />
      </VStack>
      <UserFeedbackHealthDocument document={document} />
      <ContactUsLink page="document_details" display="list" document={document} />
      <Button variant="danger-secondary" progress={isDeleting} onPress={handleDelete}>
        {t(`app:quoteDetailsScreen.cta.${removalType}`)}
      </Button>
    </QuoteFrame>
  )
}

function UserFeedbackHealthDocument({ document: { id, status } }: Pick<QuoteProps, 'document'>) {
  const t = useT()
  const rated = useAppSelector(getSubmittedFeedbackHealthDocument)
  const postFeedback = usePostFeedback({
    ratedFeature: RatedFeature.HealthDocument,
    parameters: { health_document_id: id, health_document_status: status },
    backButtonLabel: t('app:userFeedbackHealthDocument.commentBackLabel'),
  })
  return (
    <UserFeedbackIsPageClear
      featureName="user_feedback_health_document"
      postFeedback={postFeedback}
      ratedObjectId={id}
      alreadyRatedObjectsIds={rated}
    />
  )
}
