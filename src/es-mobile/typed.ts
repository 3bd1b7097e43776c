import { useNavigation } from '@react-navigation/native'
import type { Navigation, RoutesOf, ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import { builtUnlessIn } from '@/shared/common-mobile/navigation/notBuilt'
import * as anyCountry from '@/shared/common-mobile/navigation/useOpen'
import { textHook, type Translate } from '@/foundation/texts'
import type { features } from './features'
import { notBuilt } from './notBuilt'

/** "Home" is the second name of "Dashboard": it closes all that lies above the tabs. */
export type EsRoutes = RoutesOf<typeof features> & { Home: undefined } & Record<
    (typeof notBuilt)[number],
    object | undefined
  >
export type EsRouteName = keyof EsRoutes & string
export type EsScreen<Name extends EsRouteName> = ScreenProps<EsRoutes, Name>
export type EsNavigation = Navigation<EsRoutes>
export const useEsNavigation = () => useNavigation<EsNavigation>()

export const isBuilt = builtUnlessIn<EsRoutes>(notBuilt)
export type Open = anyCountry.Open<EsRoutes>
export const useOpen = anyCountry.useOpen<EsRoutes>

export type EsTextKey = TextsOf<typeof features>
/** For a rule that takes `t`. */
export type EsT = Translate<EsTextKey>
export const useT = textHook<EsTextKey>()
