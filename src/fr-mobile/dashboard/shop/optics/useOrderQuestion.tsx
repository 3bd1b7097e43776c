import { lastSegment } from '@/api-sdk/fr/shop'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

/** The link within a text that leads from an order to a person, who then knows which order it is about. */
export function useOrderQuestion({ id, createdAt }: { id: number | string; createdAt: string }) {
  const t = useT()
  const contactUs = useContactUs()
  const initialMessage = t('kivoShop:order.question', { id: lastSegment(String(id))!, date: createdAt })
  return <InlineLink onPress={() => contactUs({ page: 'shop_order', initialMessage })} />
}
