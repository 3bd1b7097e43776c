import { StyleSheet, View } from 'react-native'
import type { ForYouItem } from '@/api-sdk/fr/forYou'
import {
  Avatar,
  BaseText,
  Button,
  Icon,
  MotionView,
  screenHorizontalPadding,
  TextButton,
  type MotionStyle,
} from '@/design-system'
import { useT } from '../../../typed'
import { characteristicsOf, ctaOf, isCareNotification, type NotificationEntry } from './entries'
import { SLIDE_MS } from './useDismissal'

interface Props {
  item: NotificationEntry
  isLeaving: boolean
  onOpen(entry: NotificationEntry): void
  onDismiss(item: ForYouItem): void
}

/** Reads as its title, its text and its controls, in this order. */
export function NotificationItem({ item, isLeaving, onOpen, onDismiss }: Props) {
  const t = useT()
  const { title, content } = item
  const isDismissable = !isCareNotification(item) && characteristicsOf(item).isDismissable
  return (
    <MotionView style={isLeaving ? [styles.row, slidingOut] : styles.row}>
      <NotificationItemVisual item={item} />
      <View style={styles.texts}>
        <BaseText weight="medium">{title}</BaseText>
        {content ? (
          <BaseText size="$text200" color="$grey800">
            {content}
          </BaseText>
        ) : null}
        <NotificationItemAction item={item} onPress={() => onOpen(item)} />
      </View>
      {isDismissable ? (
        <Icon
          visual="Close"
          color="$grey600"
          aria-label={t('app:forYou.dismiss', { title })}
          hitSlop={10}
          onPress={() => onDismiss(item)}
        />
      ) : (
        <View style={styles.noCross} />
      )}
    </MotionView>
  )
}

function NotificationItemVisual({ item }: { item: NotificationEntry }) {
  const { icon, iconVariant, backgroundColor } = characteristicsOf(item)
  if (!icon) return <Avatar tumbit="happy" />
  return (
    <View style={[styles.visual, { backgroundColor }]}>
      <Icon visual={icon} size="size20" variant={iconVariant} />
    </View>
  )
}

function NotificationItemAction({ item, onPress }: { item: NotificationEntry; onPress(): void }) {
  const t = useT()
  const cta = isCareNotification(item) ? { title: item.ctaTitle } : ctaOf(item)
  if (!cta) return null
  const Control = item.notificationType === 'alert' ? SmallButton : TextButton
  return (
    <View style={styles.action}>
      <Control onPress={onPress}>{cta.title ?? t('app:cta.view')}</Control>
    </View>
  )
}

const SmallButton = (props: { onPress(): void; children: string }) => <Button {...props} size="sm" />

const slidingOut: MotionStyle = {
  pointerEvents: 'none',
  animationName: {
    from: { opacity: 1, transform: [{ translateX: 0 }] },
    to: { opacity: 0, transform: [{ translateX: '-100%' }] },
  },
  animationDuration: SLIDE_MS,
  animationFillMode: 'forwards',
}

// Plain views: a long list draws them while it scrolls.
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: screenHorizontalPadding,
    paddingVertical: 20,
  },
  visual: { alignSelf: 'flex-start', padding: 10, borderRadius: 16 },
  texts: { flex: 1, gap: 4 },
  action: { alignItems: 'flex-start', paddingTop: 4 },
  noCross: { width: 24 },
})
