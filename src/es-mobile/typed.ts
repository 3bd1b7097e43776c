import { useNavigation } from '@react-navigation/native'
import type { Navigation, RoutesOf, ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import * as anyCountry from '@/shared/common-mobile/navigation/useOpen'
import { textHook, type Translate } from '@/foundation/texts'
import type { features } from './features'

/** "Home" is the second name of "Dashboard": it closes all that lies above the tabs. */
export type EsRoutes = RoutesOf<typeof features> & { Home: undefined }
export type EsRouteName = keyof EsRoutes & string
export type EsScreen<Name extends EsRouteName> = ScreenProps<EsRoutes, Name>
export type EsNavigation = Navigation<EsRoutes>
export const useEsNavigation = () => useNavigation<EsNavigation>()

export type Open = anyCountry.Open<EsRoutes>
export const useOpen = anyCountry.useOpen<EsRoutes>

export type EsTextKey = TextsOf<typeof features>
/** For a rule that takes `t`. */
export type EsT = Translate<EsTextKey>
export const useT = textHook<EsTextKey>()
