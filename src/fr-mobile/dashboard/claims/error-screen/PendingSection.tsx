import type { QueryResult } from '@/api-sdk/core'
import { Loader } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT } from '../../../typed'

/** In place of a section whose answers aren't all there. The rest of the screen works without it. */
export function PendingSection({ queries }: { queries: QueryResult<unknown>[] }) {
  const t = useT()
  const failed = queries.filter(({ data, error }) => data === undefined && error)
  if (failed.length === 0)
    return <Loader color="brand" sx={{ alignSelf: 'center', marginVertical: '$px24' }} />
  return (
    <IncompleteNotice
      message={t('app:beneficiaryProfileScreen.notLoaded')}
      onRetry={() => Promise.all(failed.map(({ refetch }) => refetch()))}
    />
  )
}
