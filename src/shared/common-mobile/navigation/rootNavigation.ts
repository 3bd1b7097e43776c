import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native'

/** The navigation of whichever country app is mounted, for code outside any navigator. Ask `isReady()` first. */
export const rootNavigation = createNavigationContainerRef<ParamListBase>()
