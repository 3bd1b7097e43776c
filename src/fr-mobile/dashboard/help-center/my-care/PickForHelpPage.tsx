import { useEffect, type ReactElement } from 'react'
import type { QueryResult } from '@/api-sdk/core'
import { Box, HStack, Icon, Screen, Text } from '@/design-system'
import { ScreenFlatList } from '@/design-system/screen/lists'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'

interface Props<Item> {
  /** What analytics knows the page by. */
  content: string
  title: string
  items: readonly Item[] | undefined
  /** What the items are made of: the page waits for all of them. */
  queries: QueryResult<unknown>[]
  emptyText: string
  renderItem(item: Item): ReactElement
}

/** The member's own records. Each row leads to a question about it. */
export function PickForHelpPage<Item extends { id: number }>(props: Props<Item>) {
  const { content, title, items, queries, emptyText, renderItem } = props
  const { trackEvent } = useTracking()
  useEffect(() => trackEvent({ name: 'screen_viewed', properties: { content } }), [content, trackEvent])
  if (!items || queries.some(({ data, error }) => data === undefined && error))
    return <PendingPage queries={queries} title={title} />

  const incomplete = queries.filter(({ isIncomplete }) => isIncomplete)
  const retry = () => Promise.all(incomplete.map(({ refetch }) => refetch()))
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <ScreenFlatList
        data={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Box sx={{ paddingHorizontal: '$px16' }}>{renderItem(item)}</Box>}
        ListHeaderComponent={
          <>
            <Screen.Title title={title} />
            <Box sx={{ paddingHorizontal: '$px16' }}>
              {incomplete.length > 0 && <IncompleteNotice onRetry={retry} />}
            </Box>
          </>
        }
        ListEmptyComponent={
          <HStack gap="$px12" sx={{ alignItems: 'center', paddingHorizontal: '$px16' }}>
            <Icon visual="Check" color="grey700" />
            <Text color="grey700">{emptyText}</Text>
          </HStack>
        }
      />
    </Screen.Container>
  )
}
