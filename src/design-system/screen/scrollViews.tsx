import type { FlashList, FlashListProps, FlashListRef } from '@shopify/flash-list'
import { Children, isValidElement, type ComponentProps } from 'react'
import { ScrollView, View, type ScrollViewProps } from 'react-native'
import { useLoaded } from '@/foundation/useLoaded'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { ListCell } from './ListCell'
import { Sticky } from './areas'
import { useScreenScrollViewProps, type ScreenScrollProps } from './useScreenScrollViewProps'

export function ScreenScrollView(props: ScreenScrollProps<ScrollViewProps, ScrollView>) {
  const children = Children.toArray(props.children)
  const sticky = children.flatMap((child, index) =>
    isValidElement(child) && child.type === Sticky ? index : [],
  )
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      stickyHeaderIndices={sticky.length ? sticky : undefined}
      {...props}
      {...useScreenScrollViewProps(props)}
    >
      {children}
    </ScrollView>
  )
}

type KeyboardAwareProps = Omit<ComponentProps<typeof KeyboardAwareScrollView>, 'ref'>

/** Keeps the focused field, with room for its error, above the keyboard. */
export function ScreenKeyboardAwareScrollView(props: ScreenScrollProps<KeyboardAwareProps, ScrollView>) {
  return (
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      bottomOffset={48}
      {...props}
      {...useScreenScrollViewProps(props)}
    />
  )
}

type FlashProps<Item> = ScreenScrollProps<FlashListProps<Item>, FlashListRef<Item>>

let flashListKit: typeof import('@shopify/flash-list') | undefined

/** The library is heavy: it loads with the first list, unless somebody asks for it sooner. */
export const loadFlashList = async () => (flashListKit = await import('@shopify/flash-list'))

function LoadedFlashList<Item>({ List, ...props }: FlashProps<Item> & { List: typeof FlashList }) {
  return <List CellRendererComponent={ListCell} {...props} {...useScreenScrollViewProps(props)} />
}

/** Recycles its rows. */
export function ScreenFlashList<Item>(props: FlashProps<Item>) {
  const kit = useLoaded(loadFlashList, flashListKit)
  return kit ? <LoadedFlashList List={kit.FlashList} {...props} /> : <View style={{ flex: 1 }} />
}
