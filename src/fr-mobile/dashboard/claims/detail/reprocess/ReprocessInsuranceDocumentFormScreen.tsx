import { useState } from 'react'
import { useReprocessInsuranceDocumentMutation } from '@/api-sdk/fr/insurance/documents'
import { Button, ListItem, Screen, SelectOptionItem, showToast, TextArea, VStack } from '@/design-system'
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
  const [chosen, setChosen] = useState<Reason[]>([])
  const [detail, setDetail] = useState<string>()
  const { mutate, isPending, isSuccess } = useReprocessInsuranceDocumentMutation({
    onError: () =>
      showToast({
        variant: 'negative',
        position: 'top',
        message: t('frShared:documentReprocessFlow.form.failed'),
      }),
  })

  const toggle = (reason: Reason) =>
    setChosen((all) => (all.includes(reason) ? all.filter((other) => other !== reason) : [...all, reason]))

  function send() {
    const reason = chosen.join(',')
    // What the member writes about their care stays out of analytics.
    trackEvent({ name: 'insurance_document_reprocess_request', properties: { reason } })
    mutate(
      { insuranceDocumentId: documentID, reason, detail },
      { onSuccess: () => navigation.navigate('ReprocessInsuranceDocumentSuccess') },
    )
  }

  const isComplete = chosen.length > 0 && (Boolean(detail) || !chosen.includes('somethingElse'))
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
            value={detail ?? ''}
            onChange={setDetail}
          />
        </VStack>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea noShadow>
        <Button size="lg" disabled={!isComplete} progress={isPending} success={isSuccess} onPress={send}>
          {t('frShared:documentReprocessFlow.form.button')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
