import { textHook } from '@/foundation/texts'
import type { DocumentPickerTextKey } from '../document-picker/feature'
import type { DocumentUploadTextKey } from './feature'

export const useT = textHook<DocumentUploadTextKey | DocumentPickerTextKey>()
