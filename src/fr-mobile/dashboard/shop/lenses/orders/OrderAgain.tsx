import { useState } from 'react'
import { useContactLensCartQuery } from '@/api-sdk/fr/contactLensCart'
import type { ContactLensOrder } from '@/api-sdk/fr/contactLensOrders'
import { useContactLensProductsQuery } from '@/api-sdk/fr/contactLenses'
import { BottomSheet, Button, showToast } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useT } from '../../../../typed'
import { InScreenBottomSheetModal } from '../../in-screen/InScreenBottomSheetModal'
import { lineLabel } from '../lineLabels'
import { useAddItems } from '../product/useAddItems'
import { reorder } from './reorder'

/** Puts what was ordered into the cart. What isn't sold any more is told first. */
export function OrderAgain({ order }: { order: ContactLensOrder }) {
  const t = useT()
  // Asked at the press: only what is sold by then counts.
  const catalogue = useContactLensProductsQuery({ enabled: false })
  const cart = useContactLensCartQuery({ enabled: false })
  const [incomplete, setIncomplete] = useState<ReturnType<typeof reorder>>()
  const close = () => setIncomplete(undefined)
  const { isAdding, addItems } = useAddItems(close)
  const { guard, isSending } = useSendGuard()

  async function start() {
    const [sold, held] = await Promise.all([catalogue.refetch(), cart.refetch()])
    if (!sold.data || sold.isError || !held.data || held.isError) {
      showToast({ variant: 'negative', message: t('contactLens:reorder.failed') })
      return
    }
    const again = reorder(order.items, sold.data, held.data)
    if (again.missing.length) setIncomplete(again)
    else addItems(again.items)
  }

  return (
    <>
      <Button size="lg" progress={isSending || isAdding} onPress={() => guard(start)}>
        {t('contactLens:reorder.cta.orderAgain')}
      </Button>
      <ContactLensIncompleteReorderModal
        {...incomplete}
        isPartial={incomplete !== undefined && incomplete.missing.length < order.items.length}
        isVisible={incomplete !== undefined}
        isAdding={isAdding}
        onClose={close}
        onAdd={addItems}
      />
    </>
  )
}

interface ModalProps extends Partial<ReturnType<typeof reorder>> {
  isVisible: boolean
  /** Something of it is still sold. */
  isPartial: boolean
  isAdding: boolean
  onClose(): void
  onAdd: ReturnType<typeof useAddItems>['addItems']
}

function ContactLensIncompleteReorderModal(props: ModalProps) {
  const { items = [], missing = [], isVisible, isPartial, isAdding, onClose, onAdd } = props
  const t = useT()
  const products = missing
    .map(({ product: { title }, type }) => (type === 'solution' ? title : `${title} (${t(lineLabel(type))})`))
    .join(', ')
  return (
    <InScreenBottomSheetModal
      isVisible={isVisible}
      title={t(
        isPartial
          ? 'contactLens:reorder.partialAvailableProducts'
          : 'contactLens:reorder.noAvailableProducts',
      )}
      subtitle={t('contactLens:reorder.notAvailable', { products })}
      onClose={onClose}
    >
      <BottomSheet.Actions>
        {isPartial ? (
          <Button progress={isAdding} onPress={() => onAdd(items)}>
            {t('contactLens:reorder.cta.addToCart')}
          </Button>
        ) : (
          <Button onPress={onClose}>{t('contactLens:reorder.cta.understood')}</Button>
        )}
      </BottomSheet.Actions>
    </InScreenBottomSheetModal>
  )
}
