import { useRef, type ComponentProps, type ReactNode } from 'react'
import { Box } from '@/design-system'
import { ScreenFlatList } from '@/design-system/screen/lists'
import { alerts } from '@/platform/alerts'
import { useT } from '../typed'
import { SwipeRow, type SwipeRowProps } from './SwipeRow'

type ListProps<Item> = Omit<ComponentProps<typeof ScreenFlatList<Item>>, 'renderItem'>

interface OpenRow {
  close(): void
}

interface Props<Item> extends ListProps<Item> {
  /** `uncover` is for a long press on the row. */
  renderItem(item: Item, uncover: () => void): ReactNode
  actionLabel: string
  /** The action's name for a screen reader, which must tell the rows apart. */
  nameAction(item: Item): string
  actionColor?: SwipeRowProps['color']
  actionBackgroundColor?: SwipeRowProps['backgroundColor']
  actionButtonWidth?: number
  /** The row has closed by then. */
  onActionPress?(item: Item): void
  /** Asks first, in a sheet whose option reads so. Otherwise that is the caller's part. */
  confirmationLabel?: string
  /** `index` is the item's id, read as a number. */
  onSwipeOpen?(index: number, row: OpenRow): void
  onSwipeClose?(index: number, row: OpenRow): void
}

/** A list whose rows hide a button that deletes them. One is open at most, and scrolling closes it. */
export function SwipeableListView<Item extends { id: string }>({
  renderItem,
  actionLabel,
  nameAction,
  actionColor,
  actionBackgroundColor,
  actionButtonWidth,
  onActionPress,
  confirmationLabel,
  onSwipeOpen,
  onSwipeClose,
  ...list
}: Props<Item>) {
  const t = useT()
  const openRow = useRef<OpenRow & { id: string }>(undefined)

  function keepOpen(row?: typeof openRow.current) {
    if (openRow.current?.id !== row?.id) openRow.current?.close()
    openRow.current = row
  }

  function act(item: Item) {
    if (!confirmationLabel) return onActionPress?.(item)
    const confirm = {
      text: confirmationLabel,
      style: 'destructive',
      onPress: () => onActionPress?.(item),
    } as const
    alerts.choose({ options: [confirm], cancelText: t('commonMobile:swipeableList.cancel') })
  }

  return (
    <ScreenFlatList<Item>
      keyExtractor={({ id }) => id}
      onScroll={() => keepOpen(undefined)}
      ListHeaderComponentStyle={{ paddingHorizontal: 16 }}
      renderItem={({ item }) => (
        <SwipeRow
          isDestructive
          icon="Trash"
          label={actionLabel}
          aria-label={nameAction(item)}
          color={actionColor}
          backgroundColor={actionBackgroundColor}
          width={actionButtonWidth}
          onOpen={(close) => {
            keepOpen({ id: item.id, close })
            onSwipeOpen?.(Number.parseInt(item.id), { close })
          }}
          onClose={(close) => onSwipeClose?.(Number.parseInt(item.id), { close })}
          onAction={(close) => {
            close()
            act(item)
          }}
        >
          {(uncover) => <Box sx={{ paddingHorizontal: '$px16' }}>{renderItem(item, uncover)}</Box>}
        </SwipeRow>
      )}
      {...list}
    />
  )
}
