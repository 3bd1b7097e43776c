/*
 * Binds the text hook to the keys of the English texts.
 */
import { textHook } from '@/foundation/texts'
import type { PrivacyTextKey } from './feature'

export const useT = textHook<PrivacyTextKey>()
