import { textHook } from '@/foundation/texts'
import type { AppIconTextKey } from './feature'

export const useT = textHook<AppIconTextKey>()
