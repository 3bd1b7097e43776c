import type { ReactNode } from 'react'
import { Box, EmptyPlaceholder } from '@/design-system'
import { LoadingList } from '@/shared/common-mobile/screens/LoadingList'
import { InlineError } from '../../screens/InlineError'
import { useT } from '../../typed'

interface Props {
  /** Absent until the search has answered. */
  rows?: ReactNode[]
  hasFailed: boolean
  onRetry(): unknown
  /** In place of the general words for a search that finds nothing. */
  children?: ReactNode
}

export function SearchOutcome({ rows, hasFailed, onRetry, children }: Props) {
  const t = useT()
  if (hasFailed) return <InlineError onPress={onRetry} />
  if (!rows) return <LoadingList label={t('app:authorization.search.searching')} />
  if (rows.length) return rows
  return (
    <Box role="status" aria-live="polite">
      {children ?? (
        <EmptyPlaceholder
          icon={{ visual: 'MagnifyingGlass' }}
          title={t('app:authorization.search.noResult')}
        />
      )}
    </Box>
  )
}
