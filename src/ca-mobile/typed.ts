import type { RoutesOf, ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import { textHook } from '@/foundation/texts'
import type { features } from './features'

export type CaRoutes = RoutesOf<typeof features>
export type CaScreen<Name extends keyof CaRoutes & string> = ScreenProps<CaRoutes, Name>
export const useT = textHook<TextsOf<typeof features>>()
