import { stores } from '../../../shopping/stores'
import { useT } from '../../../typed'
import { HeaderIcon } from './HeaderIcon'

const ALL = { enabled: true }

/**
 * Opens the orders of all stores, once there are any, also in one that is closed to the member by now. A list that can't
 * be loaded says so on their own page. A number tells how many need a look.
 */
export function OrdersIcon({ onPress }: { onPress?(): void }) {
  const t = useT()
  const lists = stores.flatMap((store) => store.useOrders?.(ALL) ?? [])
  if (!lists.some(({ rows, hasFailed }) => rows.length > 0 || hasFailed)) return null
  const count = lists.flatMap(({ rows }) => rows).filter(({ needsLook }) => needsLook).length
  return (
    <HeaderIcon
      visual="Journal"
      label={count ? t('kivoShop:header.ordersToCheck', { count }) : t('kivoShop:header.orders')}
      quantity={count}
      onPress={onPress}
    />
  )
}
