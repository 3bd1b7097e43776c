import { TurboModuleRegistry, type TurboModule } from 'react-native'

interface Networking extends TurboModule {
  clearCookies(done: () => void): void
}

/** Empties the app's own cookie jar, which `fetch` and `XMLHttpRequest` share and which outlives the process. */
export function clearCookies() {
  TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => {})
}
