import { textHook } from '@/foundation/texts'
import type { DocumentPickerTextKey } from './feature'

export const useT = textHook<DocumentPickerTextKey>()
