import { useReprocessStatusForInsuranceDocumentQuery } from '@/api-sdk/fr/insurance/documents'
import { Alert, BaseText, Icon } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { datetimeFromString } from '@/foundation/dates'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { useT } from '../../../typed'
import { AlertButton, StatusAlert } from '../../claims/detail/alerts/StatusAlert'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { getEstimationDate } from '../page/rules'
import type { QuoteProps } from '../QuoteDocuments'

interface Props extends QuoteProps {
  showReprocessCTA?: boolean
  /** The estimate no longer holds. */
  isExpired?: boolean
}

/** Offers a new estimate, or tells what became of the last request for one. Its answer expires with the estimate. */
export function QuoteReprocessing({ document, open, showReprocessCTA, isExpired }: Props) {
  const t = useT()
  const contactUs = useContactUs()
  const enabled = useFeatureFlags().isEnabled('quote_reprocess_flow')
  const { data, isError } = useReprocessStatusForInsuranceDocumentQuery(document.id, { enabled })
  if (!enabled || !(data || isError)) return null
  const last = data?.[0]
  const isAnswered = last?.status === 'done' || last?.status === 'rejected'

  if (showReprocessCTA && (!last || (isExpired && isAnswered))) {
    const form = { quoteID: document.id, quoteEstimationDate: getEstimationDate(document) }
    return (
      <StatusAlert
        color="informative"
        icon={<Icon visual="Refresh" />}
        title={t('frShared:quotePage.reprocessing.reprocess.title')}
        text={t('frShared:quotePage.reprocessing.reprocess.content')}
      >
        <AlertButton variant="secondary" onPress={open('QuoteReprocessFlowReprocess', form)}>
          {t('frShared:quotePage.reprocessing.reprocess.button')}
        </AlertButton>
      </StatusAlert>
    )
  }

  switch (last?.status) {
    case 'done':
      return (
        <Alert
          variant="positive"
          title={t('frShared:quotePage.reprocessing.done.title')}
          description={t('frShared:quotePage.reprocessing.done.content')}
        />
      )
    case 'pending':
      return (
        <Alert
          isAnswer
          variant="informative"
          icon={<Icon visual="Hourglass" />}
          title={t('frShared:quotePage.reprocessing.pending.title')}
          description={t('frShared:quotePage.reprocessing.pending.content')}
        />
      )
    case 'rejected':
      return (
        <StatusAlert
          color="informative"
          icon={<Icon visual="RoundedCheck" />}
          title={t('frShared:quotePage.reprocessing.rejected.title')}
          text={t('frShared:quotePage.reprocessing.rejected.content.first', {
            reprocessDate: datetimeFromString(last.createdAt),
          })}
        >
          <BaseText color="grey800">
            {t.rich('frShared:quotePage.reprocessing.rejected.content.second', {
              contactUsLink: <InlineLink onPress={() => contactUs({ page: 'quote_page', document })} />,
            })}
          </BaseText>
        </StatusAlert>
      )
    default:
      return null
  }
}
