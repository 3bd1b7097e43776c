import { requireOptionalNativeModule } from 'expo'
import { isSupported, setIcon } from 'expo-quick-actions/icon'

/** The app's icon on the home screen. */
export interface AppIcon {
  /** Shows another of the icons that come with the app, or its first one again for `null`. Fails when refused. */
  set(name: string | null): Promise<void>
}

// Our own module, which only Android has: see modules/app-icon. The kit would close the app there, and its links with it.
const android = requireOptionalNativeModule<{ setIcon(name: string): Promise<void> }>('AppIcon')

export const appIcon: AppIcon = {
  async set(name) {
    if (android) return android.setIcon(name ?? 'Default')
    // The kit would call it done.
    if (!isSupported || !setIcon) throw new Error('This phone keeps the icon of each app')
    await setIcon(name)
  },
}
