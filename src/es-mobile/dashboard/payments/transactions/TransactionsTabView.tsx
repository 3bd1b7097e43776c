import { listedSoFar } from '@/api-sdk/core'
import { EmptyPlaceholder, ListDivider } from '@/design-system'
import { ScreenSectionList } from '@/design-system/screen/lists'
import { LoadingList } from '@/shared/common-mobile/screens/LoadingList'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { InlineError } from '../../../screens/InlineError'
import { useT } from '../../../typed'
import { TransactionItem } from './TransactionItem'
import { groupByMonth } from './transactions'
import { useTransactions } from './useTransactions'

/** The scrolling body of the tab. */
export function TransactionsTabView() {
  const query = useTransactions()
  const refresh = useRefresh('transactions', [query])
  return (
    <ScreenSectionList
      {...refresh}
      edges={[]}
      sections={groupByMonth(listedSoFar(query.data))}
      keyExtractor={({ ref }) => ref}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={{ paddingHorizontal: 16 }}
      ListHeaderComponent={<Notice query={query} />}
      renderSectionHeader={({ section }) => (section.key ? <ListDivider title={section.key} /> : null)}
      renderItem={({ item }) => <TransactionItem transaction={item} />}
    />
  )
}

function Notice({ query }: { query: ReturnType<typeof useTransactions> }) {
  const t = useT()
  const { data, isError, isIncomplete, refetch } = query
  if (!data)
    return isError ? <InlineError onPress={refetch} /> : <LoadingList label={t('app:payments.loading')} />
  if (isError) return <IncompleteNotice message={t('app:payments.notRefreshed')} onRetry={refetch} />
  if (isIncomplete) return <IncompleteNotice onRetry={refetch} />
  return data.length ? null : (
    <EmptyPlaceholder
      icon={{ visual: 'ArrowDouble', variant: 'orange-to-purple' }}
      title={t('app:payments.noTransactions.title')}
      subtitle={t('app:payments.noTransactions.description')}
    />
  )
}
