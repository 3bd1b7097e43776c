import { FlatList, SectionList } from 'react-native'
import type { DefaultSectionT, FlatListProps, SectionListProps } from 'react-native'
import { useScreenScrollViewProps, type ScreenScrollProps } from './useScreenScrollViewProps'

// Not in `Screen`, since they weigh 15 kB in a browser and no first screen has one.

export function ScreenFlatList<Item>(props: ScreenScrollProps<FlatListProps<Item>, FlatList<Item>>) {
  return <FlatList {...props} {...useScreenScrollViewProps(props)} />
}

export function ScreenSectionList<Item, Section = DefaultSectionT>(
  props: ScreenScrollProps<SectionListProps<Item, Section>, SectionList<Item, Section>>,
) {
  return <SectionList {...props} {...useScreenScrollViewProps(props)} />
}
