import { loadFonts } from '@/platform/fonts'
import { setPageLanguage } from '@/platform/pageLanguage'
import { Logger } from '@/foundation/logger'
import { onLocaleChanged } from '@/foundation/texts'
import { detectLocale } from '../language/locale'
import { loadFirstScreens } from '../navigation/loading'
import { settleSession } from '../session/endSession'
import type { CountryApp } from '../app/CountryApp'
import './textTags'

onLocaleChanged(setPageLanguage)

/** Loads what the first frame needs, side by side. */
export async function prepareApp(app: CountryApp) {
  settleSession(app)
  await Promise.all([
    loadFirstScreens(app, detectLocale(app)),
    loadFonts().catch((error) => Logger.warn('Could not load the fonts', { error })),
  ])
  return app
}
