import { BottomSheet, Button, Paragraph, Spacer } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT } from '../../../../typed'

export default function ReprocessInsuranceDocumentSuccessScreen() {
  const t = useT()
  // The form below has been sent: it goes with the sheet.
  const leave = useCloseScreen('ReprocessInsuranceDocumentForm')
  return (
    <BottomSheet.View
      emojis={['👍']}
      title={t('frShared:documentReprocessFlow.success.title')}
      onClose={leave}
    >
      <Paragraph size="size16" color="grey700">
        {t('frShared:documentReprocessFlow.success.content.first')}
      </Paragraph>
      <Paragraph size="size16" color="grey700">
        {t('frShared:documentReprocessFlow.success.content.second')}
      </Paragraph>
      <Spacer size="$px20" />
      <Button size="lg" onPress={leave}>
        {t('frShared:documentReprocessFlow.success.button')}
      </Button>
    </BottomSheet.View>
  )
}
