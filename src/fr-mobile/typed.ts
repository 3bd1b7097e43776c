import { useNavigation } from '@react-navigation/native'
import type { Navigation, RoutesOf, ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import * as anyCountry from '@/shared/common-mobile/navigation/useOpen'
import { textHook, type Translate } from '@/foundation/texts'
import type { features } from './features'

export type FrRoutes = RoutesOf<typeof features>
export type FrRouteName = keyof FrRoutes & string
export type FrScreen<Name extends FrRouteName> = ScreenProps<FrRoutes, Name>
export type FrNavigation = Navigation<FrRoutes>
export const useFrNavigation = () => useNavigation<FrNavigation>()

export type Open = anyCountry.Open<FrRoutes>
export const useOpen = anyCountry.useOpen<FrRoutes>

export type FrTextKey = TextsOf<typeof features>
/** For a rule that takes `t`. */
export type FrT = Translate<FrTextKey>
export const useT = textHook<FrTextKey>()
