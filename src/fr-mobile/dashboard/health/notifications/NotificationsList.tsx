import type { FlashListRef } from '@shopify/flash-list'
import { useRef, useState, type ReactNode } from 'react'
import { LayoutAnimation, StyleSheet, View } from 'react-native'
import { colors, Screen, showToast, useReducedMotion } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'
import { useOpenForYouAction } from '../for-you/actions'
import { ctaOf, isCareNotification, type NotificationEntry } from './entries'
import { NoNotifications } from './NoNotifications'
import { NotificationItem } from './NotificationItem'
import { useDismissal } from './useDismissal'
import { useMarkVisible } from './useMarkVisible'

interface Props {
  notifications: NotificationEntry[]
  /** That a part of the list is missing. */
  notice: ReactNode
  /** Gives false when something couldn't be refreshed. */
  onRefresh(): Promise<boolean>
}

export function NotificationsList({ notifications, notice, onRefresh }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const openAction = useOpenForYouAction()
  const isReduced = useReducedMotion()
  const list = useRef<FlashListRef<NotificationEntry>>(null)
  const [refreshing, setRefreshing] = useState(false)
  const onViewableItemsChanged = useMarkVisible(notifications)
  const { leaving, dismiss } = useDismissal(() => {
    if (isReduced || !list.current) return
    list.current.prepareForLayoutAnimationRender()
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
  })

  async function refresh() {
    setRefreshing(true)
    const isFresh = await onRefresh()
    setRefreshing(false)
    if (!isFresh) showToast({ variant: 'negative', message: t('app:notifications.notRefreshed') })
  }

  function open(entry: NotificationEntry) {
    const isCare = isCareNotification(entry)
    const { notificationType, source } = entry
    const item = isCare ? { notificationType, source } : entry
    trackEvent({ name: 'for_you_item_clicked', properties: { item } })
    if (isCare) entry.open()
    else openAction(ctaOf(entry) ?? {})
  }

  const pull = { refreshing, onRefresh: refresh }
  const header = notice && <View style={styles.notice}>{notice}</View>
  if (!notifications.length)
    return (
      <Screen.ScrollView {...pull} edges={[]} contentContainerStyle={styles.filled}>
        {header || <NoNotifications />}
      </Screen.ScrollView>
    )
  return (
    <Screen.FlashList
      {...pull}
      scrollRef={list}
      data={notifications}
      extraData={leaving}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <NotificationItem item={item} isLeaving={leaving.has(item.id)} onOpen={open} onDismiss={dismiss} />
      )}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={<>{header}</>}
      onViewableItemsChanged={onViewableItemsChanged}
      showsVerticalScrollIndicator={false}
      // A browser would keep twice as many rows in the page as the screen shows.
      drawDistance={200}
      maxItemsInRecyclePool={3}
      maintainVisibleContentPosition={STAYS_PUT}
    />
  )
}

// Or the list would hold on to its rows and scroll away from what arrives above them.
const STAYS_PUT = { disabled: true }

const Separator = () => <View style={styles.separator} />

const styles = StyleSheet.create({
  filled: { flexGrow: 1 },
  notice: { paddingHorizontal: 16 },
  separator: { borderBottomWidth: 1, borderColor: colors.grey100 },
})
