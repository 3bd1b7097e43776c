import { BottomSheet, Button } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../../typed'
import { followUpOf } from './reasons'

export default function QuoteSuccessScreen({ route }: FrScreen<'QuoteReprocessFlowSuccess'>) {
  const t = useT()
  // The form below has been sent: it goes with the sheet.
  const leave = useCloseScreen('QuoteReprocessFlowReprocess')
  const variant = followUpOf(route.params.reason)
  return (
    <BottomSheet.View
      emojis={['👍']}
      title={t(`frShared:quoteReprocessFlow.quoteSuccess.${variant}.title`)}
      message={t(`frShared:quoteReprocessFlow.quoteSuccess.${variant}.content`)}
      onClose={leave}
    >
      <BottomSheet.Actions>
        <Button size="lg" onPress={leave}>
          {t('frShared:quoteReprocessFlow.quoteSuccess.button')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
