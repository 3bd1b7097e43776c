import type { ComponentType } from 'react'
import { useSelector } from 'react-redux'
import { useLoadedQuietly } from '@/foundation/useLoaded'
import { UploadStatuses } from '@/shared/common-mobile/papers/sending/queue/attempts'
import type { EsState } from '../store/esStore'

type Kind = 'claim' | 'authorisation'

interface Props {
  kind: Kind
  load(): Promise<{ default: ComponentType }>
}

export const useIsUnsent = (kind: Kind) =>
  useSelector(({ fileUploads }: EsState) =>
    fileUploads.some((entry) => entry.kind === kind && entry.status !== UploadStatuses.Succeed),
  )

/** For where the member looks for what they have sent. Mostly nothing waits, so the code of these rows comes late. */
export function Unsent({ kind, load }: Props) {
  return useIsUnsent(kind) ? <Waiting load={load} /> : null
}

function Waiting({ load }: Pick<Props, 'load'>) {
  const rows = useLoadedQuietly(load)
  return rows ? <rows.default /> : null
}
