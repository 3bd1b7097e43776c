import { textHook } from '@/shared/foundation/texts'
import type { DocumentPreviewTextKey } from './feature'

export const useT = textHook<DocumentPreviewTextKey>()
