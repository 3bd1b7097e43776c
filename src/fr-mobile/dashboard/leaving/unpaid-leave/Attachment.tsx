import type { Id } from '@/api-sdk/core'
import { useAttachedLeave } from './useAttachedLeave'

/** Attaches a leave while nothing shows of it. */
export function Attachment({ employmentId }: { employmentId: Id }) {
  useAttachedLeave(employmentId)
  return null
}
