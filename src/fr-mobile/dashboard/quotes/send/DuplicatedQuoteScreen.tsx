import { BottomSheet, Button } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useOpen, useT, type FrScreen } from '../../../typed'

export default function DuplicatedQuoteScreen({ navigation, route }: FrScreen<'DuplicatedQuoteModal'>) {
  const t = useT()
  const { isEnabled } = useFeatureFlags()
  const leave = useOpen()('InsuranceTab')

  function goToQuote() {
    leave()
    navigation.navigate(isEnabled('quote_in_app') ? 'QuotePage' : 'QuoteDetails', {
      quoteInsuranceDocumentId: route.params.quoteDocumentId,
    })
  }

  return (
    <BottomSheet.View
      emojis={['🤔']}
      title={t('frShared:duplicatedQuoteModal.title')}
      message={t('frShared:duplicatedQuoteModal.content')}
    >
      <BottomSheet.Actions>
        <Button size="lg" onPress={goToQuote}>
          {t('frShared:duplicatedQuoteModal.goToQuoteButton')}
        </Button>
        <Button size="lg" variant="secondary" onPress={leave}>
          {t('frShared:duplicatedQuoteModal.cancelButton')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
