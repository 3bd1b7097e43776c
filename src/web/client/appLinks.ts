import type { Id } from '@/api-sdk/core'
import { setting } from '@/platform/settings'

export type AppStore = 'android' | 'ios'

/** A page of ours that opens the app, or its store where the phone doesn't have it. */
export function buildMobileAppLink(
  origin: string,
  userId?: Id | null,
  os?: AppStore | null,
  country: string | null = 'fr',
) {
  const query = new URLSearchParams({
    origin,
    ...(userId && { kivo_user_id: String(userId) }),
    ...(os && { os }),
    ...(country && { country }),
  })
  return `/open-or-download-mobile-app?${query}`
}

// An iPad passes for a Mac, whose owner rather has an iPhone too.
const isApple = () => /iPod|iPhone|iPad|Macintosh/.test(navigator.userAgent)

/** The app's page in a store, by default that of the phone. A country without an app of its own has the French one. */
export function getAppDownloadLink(os?: string | null, country = 'fr') {
  const isIos = os === 'ios' || (os !== 'android' && isApple())
  const name = isIos ? 'APP_STORE_URL' : 'PLAY_STORE_URL'
  return setting(name, { country }) ?? setting(name, { country: 'fr' })
}
