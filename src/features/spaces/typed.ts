import { textHook } from '@/foundation/texts'
import type { ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import type { playerControls } from '@/shared/health-content/controls/feature'
import type { SpaceRoutes, spaces } from './feature'

export type SpacesScreen<Name extends keyof SpaceRoutes> = ScreenProps<SpaceRoutes, Name>
export const useT = textHook<TextsOf<[typeof spaces, typeof playerControls]>>()
