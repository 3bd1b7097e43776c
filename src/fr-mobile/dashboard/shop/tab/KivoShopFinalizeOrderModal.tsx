import { BottomSheet, Button } from '@/design-system'
import type { Store } from '../../../shopping/stores'
import { useT } from '../../../typed'
import { InScreenBottomSheetModal } from '../in-screen/InScreenBottomSheetModal'

interface Props {
  isVisible: boolean
  /** The only one whose cart holds something: nobody is asked about several orders at once. */
  store: Store | undefined
  onClose(): void
  onPress(): void
}

/** Asks whether to finish an order that waits in the cart. */
export function KivoShopFinalizeOrderModal({ isVisible, store, onClose, onPress }: Props) {
  const t = useT()
  const texts = store?.cart?.finish
  return (
    <InScreenBottomSheetModal
      isVisible={isVisible && texts !== undefined}
      emojis={texts && [texts.emoji]}
      title={texts && t(texts.title)}
      subtitle={texts && t(texts.subtitle)}
      onClose={onClose}
    >
      <BottomSheet.Actions>
        <Button onPress={onPress}>{t('kivoShop:cart.proceedWithOrder')}</Button>
        <Button variant="secondary" onPress={onClose}>
          {t('kivoShop:cart.backToShopping')}
        </Button>
      </BottomSheet.Actions>
    </InScreenBottomSheetModal>
  )
}
