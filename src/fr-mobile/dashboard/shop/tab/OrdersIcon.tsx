import { stores } from '../../../shopping/stores'
import { useStores } from '../../../shopping/useStores'
import { useT } from '../../../typed'
import { HeaderIcon } from './HeaderIcon'

/** Opens the orders of all stores, once there are any. A list that can't be loaded says so on their own page. */
export function OrdersIcon({ onPress }: { onPress?(): void }) {
  const t = useT()
  const { isShown } = useStores()
  const lists = stores.flatMap((store) => store.useOrders?.({ enabled: isShown(store) }) ?? [])
  if (!lists.some(({ rows, hasFailed }) => rows.length > 0 || hasFailed)) return null
  return <HeaderIcon visual="Journal" label={t('kivoShop:header.orders')} onPress={onPress} />
}
