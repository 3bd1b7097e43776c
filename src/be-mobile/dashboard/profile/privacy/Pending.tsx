import type { QueryResult } from '@/api-sdk/core'
import { Box, Loader } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT } from '../../../typed'

/** In place of a section that has no answer yet. The rest of the screen works without it. */
export function Pending({ query }: { query: QueryResult<unknown> }) {
  const t = useT()
  if (query.error)
    return <IncompleteNotice message={t('app:profile.privacy.notLoaded')} onRetry={query.refetch} />
  return (
    <Box sx={{ alignItems: 'center', paddingVertical: '$px24' }}>
      <Loader />
    </Box>
  )
}
