import { textHook } from '@/shared/foundation/texts'
import type { CommonTextKey } from './feature'

export const useT = textHook<CommonTextKey>()
