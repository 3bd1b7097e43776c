import { useRef, type ComponentProps, type ReactNode } from 'react'
import { Box } from '@/design-system'
import { ScreenFlatList } from '@/design-system/screen/lists'
import { SwipeRow } from './SwipeRow'

type ListProps<Item> = Omit<ComponentProps<typeof ScreenFlatList<Item>>, 'renderItem'>

interface Props<Item> extends ListProps<Item> {
  /** `uncover` is for a long press on the row. */
  renderItem(item: Item, uncover: () => void): ReactNode
  actionLabel: string
  /** The action's name for a screen reader, which must tell the rows apart. */
  nameAction(item: Item): string
  /** The row has closed by then. Asking whether the member is sure is the caller's part. */
  onActionPress(item: Item): void
}

/** A list whose rows hide a button that deletes them. One is open at most, and scrolling closes it. */
export function SwipeableListView<Item extends { id: string }>(props: Props<Item>) {
  const { renderItem, actionLabel, nameAction, onActionPress, ...list } = props
  const openRow = useRef<{ id: string; close(): void }>(undefined)

  function keepOpen(row?: typeof openRow.current) {
    if (openRow.current?.id !== row?.id) openRow.current?.close()
    openRow.current = row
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
          onOpen={(close) => keepOpen({ id: item.id, close })}
          onAction={(close) => {
            close()
            onActionPress(item)
          }}
        >
          {(uncover) => <Box sx={{ paddingHorizontal: '$px16' }}>{renderItem(item, uncover)}</Box>}
        </SwipeRow>
      )}
      {...list}
    />
  )
}
