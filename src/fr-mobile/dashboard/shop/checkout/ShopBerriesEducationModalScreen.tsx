import { BaseText, BottomSheet, Button, Emoji, HeadingNext, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useCart } from '../../../shopping/cart'
import { useT, type FrScreen } from '../../../typed'

const TEXTS = 'shop:shopBerriesEducationModal'

/** What berries buy in the shop. */
export default function ShopBerriesEducationModalScreen({
  navigation,
}: FrScreen<'ShopBerriesEducationModal'>) {
  const t = useT()
  const close = useCloseScreen()
  const hasProducts = Boolean(useCart().data?.lines.nodes.length)
  return (
    <BottomSheet.View closeButton="close" onClose={close}>
      <VStack gap="$px12">
        <Emoji visual="🫐" size={32} />
        <HeadingNext level="h1" size="md">
          {t(`${TEXTS}.title`)}
        </HeadingNext>
        <BaseText>{t(`${TEXTS}.description`)}</BaseText>
      </VStack>
      <BottomSheet.Actions>
        {hasProducts && (
          <Button size="lg" onPress={() => navigation.popTo('ShopCartScreen')}>
            {t(`${TEXTS}.cta.goToBasket`)}
          </Button>
        )}
        <Button size="lg" variant={hasProducts ? 'secondary' : 'primary'} onPress={close}>
          {t(`${TEXTS}.cta.continueShopping`)}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
