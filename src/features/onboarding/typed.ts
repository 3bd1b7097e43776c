import { textHook } from '@/shared/foundation/texts'
import type { OnboardingTextKey } from './feature'

export const useT = textHook<OnboardingTextKey>()
