import { textHook } from '@/foundation/texts'
import type { ClinicRoutes } from '@/shared/clinic/typed'
import type { Navigation, ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import type { programTexts } from '@/features/programs/program/feature'
import type { ProgramRoutes } from '@/features/programs/typed'
import type { playerControls } from '@/shared/health-content/controls/feature'
import type { SpaceRoutes, spaces } from './feature'

export type SpacesScreen<Name extends keyof SpaceRoutes> = ScreenProps<SpaceRoutes, Name>
/** A space also leads to professionals, appointments and programmes. */
export type SpacesNavigation = Navigation<SpaceRoutes & ClinicRoutes & ProgramRoutes>
export const useT = textHook<TextsOf<[typeof spaces, typeof playerControls, typeof programTexts]>>()
