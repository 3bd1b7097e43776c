import { useReprocessInsuranceDocumentMutation } from '@/api-sdk/fr/insurance/documents'
import { Button, ListItem, Screen, SelectOptionItem, TextArea, VStack } from '@/design-system'
import { DONE } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { useT, type FrScreen } from '../../../typed'
import { recencyLine } from '../../papers/sent/recency'
import { REPROCESS_REASONS, type ReprocessReason } from './reasons'

export default function QuoteReprocessScreen({ navigation, route }: FrScreen<'QuoteReprocessFlowReprocess'>) {
  const { quoteID, quoteEstimationDate } = route.params
  const t = useT()
  const contactUs = useContactUs()
  const { trackEvent } = useTracking()
  const { mutateAsync } = useReprocessInsuranceDocumentMutation()

  const form = useForm<{ reason?: ReprocessReason; detail: string }>({
    initialValues: { reason: undefined, detail: '' },
    rules: {
      reason: (reason) => !reason,
      detail: (detail, { reason }) => reason === 'somethingElse' && !detail,
    },
    onSubmit: ({ reason, detail }) => reason && send(reason, detail),
  })
  useIsUnfinished(form.values.detail.trim() !== '', form)

  async function send(reason: ReprocessReason, detail: string) {
    // What the member writes about their care stays out of analytics.
    trackEvent({ name: 'quote_reprocess_request', properties: { reason } })
    if (reason === 'notUnderstanding') {
      const initialMessage = t(
        'frShared:quoteReprocessFlow.quoteReprocess.initialIntercomMessage.notUnderstanding',
        {
          id: quoteID,
        },
      )
      return contactUs({
        page: 'quote_reprocess',
        // What they have asked here goes along.
        initialMessage: [initialMessage, detail.trim()].filter(Boolean).join('\n\n'),
        forceAsync: true,
        allowInitialMessageInAsync: true,
      })
    }
    await mutateAsync(
      { insuranceDocumentId: quoteID, reason, detail: detail || undefined },
      { onSuccess: () => navigation.navigate('QuoteReprocessFlowSuccess', { reason }) },
    )
    return DONE
  }

  const title = t('frShared:quoteReprocessFlow.quoteReprocess.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.KeyboardAwareScrollView>
        <Screen.Title title={title} noMarginBottom />
        <VStack gap="$px12" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px16' }}>
          <ListItem
            title={t('frShared:quoteReprocessFlow.quoteReprocess.documentType')}
            subtitle={quoteEstimationDate && recencyLine(quoteEstimationDate)}
            decorProps={{ type: 'emojicon', visual: 'EmojiconDoc', size: 'size32' }}
          />
          {REPROCESS_REASONS.map((reason) => (
            <SelectOptionItem
              key={reason}
              title={t(`frShared:quoteReprocessFlow.quoteReprocess.reasons.${reason}`)}
              titleColor="action500"
              centeredText
              hideCaret
              selected={reason === form.values.reason}
              onPress={() => form.set({ reason })}
            />
          ))}
          <TextArea
            label={t('frShared:quoteReprocessFlow.quoteReprocess.detailInput.title')}
            placeholder={t('frShared:quoteReprocessFlow.quoteReprocess.detailInput.placeholder')}
            {...form.field('detail')}
          />
        </VStack>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea noShadow>
        <SendFailure failure={form.failure}>{t('frShared:documentReprocessFlow.form.failed')}</SendFailure>
        <Button
          size="lg"
          disabled={!form.isValid}
          progress={form.isSending}
          success={form.isDone}
          onPress={form.submit}
        >
          {t('frShared:quoteReprocessFlow.quoteReprocess.button')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
