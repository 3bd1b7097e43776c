import { textHook } from '@/foundation/texts'
import type { DocumentPreviewTextKey } from './feature'

export const useT = textHook<DocumentPreviewTextKey>()
