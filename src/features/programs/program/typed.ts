import { textHook, type Translate } from '@/foundation/texts'
import type { TextsOf } from '@/shared/common-mobile/app/feature'
import type { programTexts } from './feature'

type ExerciseTextKey = TextsOf<[typeof programTexts]>
/** For a rule that takes `t`. */
export type ProgramT = Translate<ExerciseTextKey>
export const useT = textHook<ExerciseTextKey>()
