import {
  useReprocessStatusForInsuranceDocumentQuery,
  type ReprocessRequest,
} from '@/api-sdk/fr/insurance/documents'
import { A, Alert, BaseText, Icon } from '@/design-system'
import { formatNearDay } from '@/foundation/dates'
import { useContactUs } from '../../../help/support-chat/useContactUs'
import { useT, type Open } from '../../../../typed'
import { getDocumentDisplayInfo } from '../../../papers/sent/documentNames'
import type { ServerDocument } from '../../../papers/sent/useOpenDocumentDetails'
import { AlertButton, StatusAlert } from '../alerts/StatusAlert'

/** Offers a second look at a document that has been processed, or tells what became of the last request. */
export function DocumentReprocess({ document, open }: { document: ServerDocument; open: Open }) {
  const t = useT()
  const contactUs = useContactUs()
  const requests = useReprocessStatusForInsuranceDocumentQuery(document.id).data
  const last = requests?.[0]
  if (!requests || (!last && !document.isTerminal)) return null

  const { documentTitle } = getDocumentDisplayInfo(document, t)
  return (
    <InsuranceDocumentReprocessAlert
      documentName={documentTitle}
      status={last?.status ?? 'reprocessCTA'}
      reprocessDate={last && formatNearDay(last.createdAt)}
      onOpenCareConversation={() => contactUs({ page: 'document_details', document })}
      onEnterReprocessFlow={open('ReprocessInsuranceDocumentForm', {
        documentID: document.id,
        documentTitle,
        documentCreatedAt: document.createdAt,
      })}
    />
  )
}

interface AlertProps {
  documentName: string | undefined
  status: ReprocessRequest['status'] | 'reprocessCTA'
  reprocessDate: string | undefined
  onOpenCareConversation: () => void
  onEnterReprocessFlow?: () => void
}

function InsuranceDocumentReprocessAlert({
  status,
  onOpenCareConversation,
  onEnterReprocessFlow,
  ...values
}: AlertProps) {
  const t = useT()
  switch (status) {
    case 'reprocessCTA':
      return (
        <StatusAlert
          color="informative"
          icon={<Icon visual="Refresh" />}
          title={t('frShared:documentReprocessFlow.alert.cta.title')}
          text={t('frShared:documentReprocessFlow.alert.cta.content')}
        >
          <AlertButton variant="secondary" onPress={onEnterReprocessFlow}>
            {t('frShared:documentReprocessFlow.alert.cta.button')}
          </AlertButton>
        </StatusAlert>
      )
    case 'pending':
      return (
        <Alert
          isAnswer
          variant="informative"
          icon={<Icon visual="Hourglass" />}
          title={t('frShared:documentReprocessFlow.alert.pending.title', values)}
          description={t('frShared:documentReprocessFlow.alert.pending.content', values)}
        />
      )
    case 'done':
      return (
        <Alert
          variant="positive"
          title={t('frShared:documentReprocessFlow.alert.doneOnSuccess.title', values)}
          description={t('frShared:documentReprocessFlow.alert.doneOnSuccess.content', values)}
        />
      )
    case 'rejected':
      return (
        <StatusAlert
          color="informative"
          icon={<Icon visual="RoundedCheck" />}
          title={t('frShared:documentReprocessFlow.alert.doneOnSkip.title', values)}
          text={t('frShared:documentReprocessFlow.alert.doneOnSkip.content.first', values)}
        >
          <BaseText color="grey800">
            {t.rich('frShared:documentReprocessFlow.alert.doneOnSkip.content.second', {
              contactUsLink: <A sx={{ textDecorationLine: 'underline' }} onPress={onOpenCareConversation} />,
            })}
          </BaseText>
        </StatusAlert>
      )
    default:
      return null
  }
}
