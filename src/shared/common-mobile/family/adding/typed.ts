import { textHook } from '@/foundation/texts'
import type { CommonTextKey } from '../../feature'
import type { AddingFamilyTextKey } from './feature'

type PersonalInfoTextKey = keyof typeof import('../../personal-info/texts/en.json')

export const useT = textHook<AddingFamilyTextKey | PersonalInfoTextKey | CommonTextKey>()
