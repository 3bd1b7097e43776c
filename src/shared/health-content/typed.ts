/*
 * Ties the shared screen props and text hook to this feature's own routes and texts, so that the
 * compiler checks route names.
 */
import { textHook } from '@/foundation/texts'
import type { ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import type { playerControls } from './controls/feature'
import type { ExerciseRoutes, exerciseTexts } from './exercises/feature'

export type ExerciseScreen<Name extends keyof ExerciseRoutes> = ScreenProps<ExerciseRoutes, Name>
export const useT = textHook<TextsOf<[typeof playerControls, typeof exerciseTexts]>>()
