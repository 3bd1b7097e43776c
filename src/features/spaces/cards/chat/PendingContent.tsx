import type { ReactNode } from 'react'
import { isApiError, type QueryResult } from '@/api-sdk/core'
import { Box } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { Bone, LoadingShapes } from '@/shared/common-mobile/screens/LoadingList'
import { useT } from '../../typed'

export const PICTURE_HEIGHT = 152
export const frame = { marginRight: 36, borderRadius: '$px16', overflow: 'hidden' } as const

interface Props {
  query: Pick<QueryResult<unknown>, 'isEnabled' | 'error' | 'refetch'>
  /** For a link without an id, or with that of a content that the editors have taken down. */
  gone: ReactNode
}

/** In place of a card whose content isn't there. */
export function PendingContent({ query, gone }: Props) {
  const t = useT()
  if (!query.isEnabled || (isApiError(query.error) && query.error.status === 404)) return gone
  if (query.error) return <IncompleteNotice message={t('spaces:chat.failed')} onRetry={query.refetch} />
  return (
    <LoadingShapes>
      <Box sx={{ ...frame, gap: '$px8', backgroundColor: 'grey50', paddingBottom: '$px16' }}>
        <Bone height={PICTURE_HEIGHT} borderRadius={0} />
        <Bone width="72%" marginHorizontal={16} />
        <Bone width="40%" marginHorizontal={16} />
      </Box>
    </LoadingShapes>
  )
}
