import { Box, EmptyPlaceholder, ListItem, Screen } from '@/design-system'
import { newestFirst } from '@/foundation/dates'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { stores } from '../../../shopping/stores'
import { useOpen, useT } from '../../../typed'
import { ChatTriageButton } from '../help/triage/ChatTriageButton'
import { JournalIcon } from './JournalIcon'

/** The last row can be scrolled out from under the button. */
const CHAT_BUTTON_ROOM = 96
const ALL = { enabled: true }

/** Everything that the member has ordered, also from a store that they can no longer use. */
export default function KivoShopOrdersScreen() {
  const t = useT()
  const open = useOpen()
  const lists = stores.flatMap((store) => store.useOrders?.(ALL) ?? [])
  const isPending = lists.some(({ isFetched }) => !isFetched)
  const failed = isPending ? [] : lists.filter((list) => list.hasFailed)
  const orders = lists.flatMap(({ rows }) => rows).sort((a, b) => newestFirst(a.createdAt, b.createdAt))

  const title = t('kivoShop:tabs.orders')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={title} header={<JournalIcon />} />
        <Box sx={{ paddingHorizontal: '$px16', paddingBottom: CHAT_BUTTON_ROOM }}>
          {failed.length > 0 && (
            <IncompleteNotice
              message={t('kivoShop:order.notLoaded')}
              onRetry={() => Promise.all(failed.map(({ refetch }) => refetch()))}
            />
          )}
          {isPending && <LoadingRows />}
          {!isPending &&
            orders.map(({ id, title, subtitle, tag, target }) => (
              <ListItem
                key={`${target.name} ${id}`}
                title={title}
                subtitle={subtitle}
                optionProps={tag && { type: 'colored_tag', color: tag.color, children: tag.label }}
                onPress={open(target.name, target.params)}
              />
            ))}
          {!isPending && !failed.length && !orders.length && (
            <EmptyPlaceholder
              icon={{ visual: 'StoreBasket', variant: 'green-to-blue' }}
              title={t('kivoShop:order.placeholder.title')}
              subtitle={t('kivoShop:order.placeholder.subtitle')}
            />
          )}
        </Box>
      </Screen.ScrollView>
      <ChatTriageButton context="eyewear" />
    </Screen.Container>
  )
}
