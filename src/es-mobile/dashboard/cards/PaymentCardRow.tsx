import { isRefusal } from '@/api-sdk/core'
import { ListItem } from '@/design-system'
import { useKept } from '../../member/keptTabs'
import { useOpen, useT } from '../../typed'
import { useMemberPaymentCard } from './useMemberPaymentCard'

/** For whoever has left the company: the card may outlast the job, and can then still be lost. */
export function PaymentCardRow() {
  const t = useT()
  const open = useOpen()
  const { paymentCard, isKnown, error } = useMemberPaymentCard()
  const mayHaveOne = useKept(Boolean(isKnown ? paymentCard : error && !isRefusal(error)))
  if (!mayHaveOne) return null
  return (
    <ListItem
      title={t('app:cards.title')}
      decorProps={{ type: 'icon', visual: 'Card', size: 'size32' }}
      onPress={open('ProfileCards')}
    />
  )
}
