import * as SplashScreen from 'expo-splash-screen'

export interface Splash {
  keep(): void
  hide(): void
}

export const splash: Splash = {
  keep: () => void SplashScreen.preventAutoHideAsync(),
  hide: () => SplashScreen.hide(),
}
