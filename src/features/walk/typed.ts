import { textHook } from '@/foundation/texts'
import type { Navigation, RoutesOf, ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import type { walkFeatures } from './features'

export type WalkRoutes = RoutesOf<typeof walkFeatures>
export type WalkScreen<Name extends keyof WalkRoutes & string> = ScreenProps<WalkRoutes, Name>
/** What a screen hands on as `open`. */
export type WalkNavigate = Navigation<WalkRoutes>['navigate']

export type WalkTextKey = TextsOf<typeof walkFeatures>
export const useT = textHook<WalkTextKey>()
