import type { LocalFile } from '@/platform/files'
import { keepCallbacks } from '../../../navigation/callbacks'
import type { DocumentUploadRoutes, Picking } from './feature'

export type OnConfirmed = (localFile: LocalFile) => void

/**
 * `navigation.navigate(...startPicking(…))` opens the picker. `onConfirmed` gets one file that can be sent,
 * or isn't called when the member goes back. What is picked joins the `previousPages`, such as a paper chosen before.
 */
export const startPicking = (
  picking: Pick<Picking, 'titleOverride' | 'defaultName'>,
  onConfirmed: OnConfirmed,
  previousPages: LocalFile[] = [],
): ['DocumentUploadPicker', DocumentUploadRoutes['DocumentUploadPicker']] => [
  'DocumentUploadPicker',
  {
    ...picking,
    callbacks: keepCallbacks({ onConfirmed }),
    keptUris: previousPages.map(({ fileUri }) => fileUri),
    previousPages,
  },
]
