import { textHook } from '@/foundation/texts'
import type { CommonTextKey } from '../feature'
import type { PersonalInfoTextKey } from './feature'

export const useT = textHook<CommonTextKey | PersonalInfoTextKey>()
