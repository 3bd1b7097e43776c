import { useNavigation } from '@react-navigation/native'
import type { Navigation, RoutesOf, ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import { builtUnlessIn } from '@/shared/common-mobile/navigation/notBuilt'
import * as anyCountry from '@/shared/common-mobile/navigation/useOpen'
import { textHook, type Translate } from '@/foundation/texts'
import type { features } from './features'
import { notBuilt } from './notBuilt'

export type FrRoutes = RoutesOf<typeof features> & Record<(typeof notBuilt)[number], object | undefined>
export type FrRouteName = keyof FrRoutes & string
export type FrScreen<Name extends FrRouteName> = ScreenProps<FrRoutes, Name>
export type FrNavigation = Navigation<FrRoutes>
export const useFrNavigation = () => useNavigation<FrNavigation>()

export const isBuilt = builtUnlessIn<FrRoutes>(notBuilt)
export type Open = anyCountry.Open<FrRoutes>
export const useOpen = anyCountry.useOpen<FrRoutes>

export type FrTextKey = TextsOf<typeof features>
/** For a rule that takes `t`. */
export type FrT = Translate<FrTextKey>
export const useT = textHook<FrTextKey>()
