import { textHook } from '@/foundation/texts'
import type { ContactFormTextKey } from './feature'

export const useT = textHook<ContactFormTextKey>()
