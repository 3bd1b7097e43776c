import { textHook } from '@/foundation/texts'
import type { OnboardingTextKey } from './feature'

export const useT = textHook<OnboardingTextKey>()
