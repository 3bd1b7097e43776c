import { textHook } from '@/foundation/texts'
import type { DocumentPickerTextKey } from '../feature'
import type { DocumentUploadTextKey } from './feature'

export const useT = textHook<DocumentUploadTextKey | DocumentPickerTextKey>()
