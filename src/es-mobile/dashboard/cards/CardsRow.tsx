import { isRefusal } from '@/api-sdk/core'
import { ListItem } from '@/design-system'
import { useIsInNetwork } from '../../member/enrollments'
import { useKept } from '../../member/keptTabs'
import { useOpen, useT } from '../../typed'
import { useMemberPaymentCard } from './useMemberPaymentCard'

/** For whoever has left the company: the cover may last a while, and a payment card can still be lost. */
export function CardsRow() {
  const t = useT()
  const open = useOpen()
  const { paymentCard, isKnown, error } = useMemberPaymentCard()
  const mayHavePaymentCard = useKept(Boolean(isKnown ? paymentCard : error && !isRefusal(error)))
  const hasInsuranceCard = useIsInNetwork()
  if (!mayHavePaymentCard && !hasInsuranceCard) return null
  return (
    <ListItem
      title={t('app:cards.title')}
      decorProps={{ type: 'icon', visual: 'Card', size: 'size32' }}
      onPress={open('ProfileCards')}
    />
  )
}
