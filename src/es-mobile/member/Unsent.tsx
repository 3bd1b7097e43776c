import type { ComponentType } from 'react'
import { useSelector } from 'react-redux'
import { useLoadedQuietly } from '@/foundation/useLoaded'
import { UploadStatuses } from '@/shared/common-mobile/papers/sending/queue/attempts'
import type { EsState } from '../store/esStore'

interface Props {
  kind: 'claim' | 'authorisation'
  load(): Promise<{ default: ComponentType }>
}

/** For where the member looks for what they have sent. Mostly nothing waits, so the code of these rows comes late. */
export function Unsent({ kind, load }: Props) {
  const isWaiting = useSelector(({ fileUploads }: EsState) =>
    fileUploads.some((entry) => entry.kind === kind && entry.status !== UploadStatuses.Succeed),
  )
  return isWaiting ? <Waiting load={load} /> : null
}

function Waiting({ load }: Pick<Props, 'load'>) {
  const rows = useLoadedQuietly(load)
  return rows ? <rows.default /> : null
}
