import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Screen, screenHorizontalPadding } from '@/design-system'
import { journalRowKey, type JournalRow } from './sections'

interface Props {
  /** With their section headers. */
  rows: JournalRow[]
  /** Scrolls with the rows, from edge to edge. */
  header?: ReactNode
  /** Between the header and the rows: that the list loads, is empty or has failed. */
  notice: ReactNode
  refreshing: boolean
  onRefresh(): void
}

// Or the list would hold on to its rows and scroll away from what arrives above them.
const STAYS_PUT = { disabled: true }

const renderRow = ({ item }: { item: JournalRow }) => <View style={styles.sides}>{item.render()}</View>
const typeOf = ({ type }: JournalRow) => type

/** The scrolling body of a tab that lists dated rows. It recycles them. */
export const JournalList = ({ rows, header, notice, ...refresh }: Props) => (
  <Screen.FlashList
    {...refresh}
    data={rows}
    renderItem={renderRow}
    keyExtractor={journalRowKey}
    getItemType={typeOf}
    // A browser would keep twice as many rows in the page as the screen shows.
    drawDistance={200}
    maxItemsInRecyclePool={3}
    maintainVisibleContentPosition={STAYS_PUT}
    edges={[]}
    ListHeaderComponent={
      <>
        {header}
        <View style={[styles.sides, styles.notice]}>{notice}</View>
      </>
    }
  />
)

const styles = StyleSheet.create({
  sides: { paddingHorizontal: screenHorizontalPadding },
  notice: { paddingTop: 4 },
})
