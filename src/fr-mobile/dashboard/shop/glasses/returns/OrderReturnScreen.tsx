import { BaseText, BottomSheet, Button, VStack } from '@/design-system'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../../../typed'

export default function OrderReturnScreen({ navigation, route }: FrScreen<'KivoShopOrderReturnModal'>) {
  const t = useT()
  const close = useCloseScreen()
  return (
    <BottomSheet.View closeButton="close" navTitle={t('kivoShop:feedback.title')}>
      <VStack gap="$px16">
        <BaseText>{t('kivoShop:feedback.itLooksLikeYouReturned')}</BaseText>
        <Button
          onPress={() => {
            close()
            openAbove(navigation, 'EyewearReturnSurvey', { orderId: route.params.orderId })
          }}
        >
          {t('kivoShop:feedback.shareReturnReason')}
        </Button>
      </VStack>
    </BottomSheet.View>
  )
}
