import { useNavigation } from '@react-navigation/native'
import type { Navigation, RoutesOf, ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import * as anyCountry from '@/shared/common-mobile/navigation/useOpen'
import { textHook, type Translate } from '@/foundation/texts'
import type { features } from './features'

export type BeRoutes = RoutesOf<typeof features>
export type BeRouteName = keyof BeRoutes & string
export type BeScreen<Name extends BeRouteName> = ScreenProps<BeRoutes, Name>
export type BeNavigation = Navigation<BeRoutes>
export const useBeNavigation = () => useNavigation<BeNavigation>()

export type Open = anyCountry.Open<BeRoutes>
export const useOpen = anyCountry.useOpen<BeRoutes>

export type BeTextKey = TextsOf<typeof features>
/** For a rule that takes `t`. */
export type BeT = Translate<BeTextKey>
export const useT = textHook<BeTextKey>()
