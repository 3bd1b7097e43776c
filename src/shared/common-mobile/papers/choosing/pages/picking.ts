import type { LocalFile } from '@/platform/files'
import { onSignOut } from '@/foundation/signOut'
import type { DocumentUploadRoutes, Picking } from './feature'

export type OnConfirmed = (localFile: LocalFile) => void

/** Whoever opened the picker last. Only one is open at a time, and a route takes no function. */
let waiting: OnConfirmed | undefined
onSignOut(() => (waiting = undefined))

/**
 * `navigation.navigate(...startPicking(…))` opens the picker. `onConfirmed` gets one file that can be sent,
 * or isn't called when the member goes back.
 */
export function startPicking(
  picking: Picking,
  onConfirmed: OnConfirmed,
): ['DocumentUploadPicker', DocumentUploadRoutes['DocumentUploadPicker']] {
  waiting = onConfirmed
  return ['DocumentUploadPicker', { ...picking, previousPages: [] }]
}

export function handBack(localFile: LocalFile) {
  waiting?.(localFile)
  waiting = undefined
}
