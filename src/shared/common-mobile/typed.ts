import { textHook } from '@/foundation/texts'
import type { CommonTextKey } from './feature'

export const useT = textHook<CommonTextKey>()
