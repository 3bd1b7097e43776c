import { authHelpers } from '@/api-sdk/core'
import { loadFonts } from '@/platform/fonts'
import { setPageLanguage } from '@/platform/pageLanguage'
import { Logger } from '@/foundation/logger'
import { onLocaleChanged, startTexts } from '@/foundation/texts'
import { detectLocale } from '../language/locale'
import { collectRoutes, firstRoute, textsFor } from '../navigation/routes'
import type { CountryApp } from './CountryApp'
import './textTags'

onLocaleChanged(setPageLanguage)

/** Loads what the first frame needs, side by side. */
export async function prepareApp(app: CountryApp) {
  // Only a head start: the screen reports its own failure.
  collectRoutes(app)
    .get(firstRoute(authHelpers.loggedIn()))
    ?.load()
    .catch(() => {})
  await Promise.all([
    startTexts(detectLocale(app), textsFor(app, { signedIn: false })),
    loadFonts().catch((error) => Logger.warn('Could not load the fonts', { error })),
  ])
  return app
}
