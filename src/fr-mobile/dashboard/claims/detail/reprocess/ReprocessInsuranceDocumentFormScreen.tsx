import { useReprocessInsuranceDocumentMutation } from '@/api-sdk/fr/insurance/documents'
import { Button, ListItem, Screen, SelectOptionItem, TextArea, VStack } from '@/design-system'
import { DONE } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../../../typed'
import { recencyLine } from '../../../papers/sent/recency'

const REASONS = [
  'incorrectCareDate',
  'assignedWrongBeneficiary',
  'incorrectReimbursedAmount',
  'wrongNumberOfSession',
  'incorrectCareType',
  'incorrectDocumentType',
  'somethingElse',
] as const
type Reason = (typeof REASONS)[number]

export default function ReprocessInsuranceDocumentFormScreen({
  navigation,
  route,
}: FrScreen<'ReprocessInsuranceDocumentForm'>) {
  const { documentID, documentTitle, documentCreatedAt } = route.params
  const t = useT()
  const { trackEvent } = useTracking()
  const { mutateAsync } = useReprocessInsuranceDocumentMutation()

  const form = useForm<{ reasons: Reason[]; detail: string }>({
    initialValues: { reasons: [], detail: '' },
    rules: {
      reasons: (reasons) => !reasons.length,
      detail: (detail, { reasons }) => reasons.includes('somethingElse') && !detail,
    },
    onSubmit: ({ reasons, detail }) => send(reasons.join(','), detail),
  })
  useIsUnfinished(form.values.detail.trim() !== '', form)
  const chosen = form.values.reasons

  const toggle = (reason: Reason) =>
    form.set({
      reasons: chosen.includes(reason) ? chosen.filter((other) => other !== reason) : [...chosen, reason],
    })

  async function send(reason: string, detail: string) {
    // What the member writes about their care stays out of analytics.
    trackEvent({ name: 'insurance_document_reprocess_request', properties: { reason } })
    await mutateAsync(
      { insuranceDocumentId: documentID, reason, detail: detail || undefined },
      { onSuccess: () => navigation.navigate('ReprocessInsuranceDocumentSuccess') },
    )
    return DONE
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.KeyboardAwareScrollView>
        <Screen.Title title={t.rich('frShared:documentReprocessFlow.form.title')} noMarginBottom />
        <VStack gap="$px12" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px16' }}>
          <ListItem
            title={documentTitle}
            subtitle={recencyLine(documentCreatedAt)}
            decorProps={{ type: 'emojicon', visual: '📄' }}
          />
          {REASONS.map((reason) => (
            <SelectOptionItem
              key={reason}
              title={t(`frShared:documentReprocessFlow.form.reasons.${reason}`)}
              titleColor="action500"
              centeredText
              hideCaret
              selected={chosen.includes(reason)}
              onPress={() => toggle(reason)}
            />
          ))}
          <TextArea
            label={t('frShared:documentReprocessFlow.form.detailInput.title')}
            placeholder={t('frShared:documentReprocessFlow.form.detailInput.placeholder')}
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
          {t('frShared:documentReprocessFlow.form.button')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
