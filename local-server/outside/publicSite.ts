/*
 * Registers simple pages for the addresses that the app opens outside itself. Most show only a
 * title and a stock sentence; the try-on and try-at-home pages have builders of their own.
 */
import { toolPage } from '../pages/page'
import { tryOnPage } from '../pages/tryOnPage'
import { tryAtHomePage } from '../pages/tryAtHomePage'
import type { Area } from '../world'

/**
 * The keys are route patterns below `/site/`, so `:locale/privacy` answers for any one segment in
 * that place, such as `fr/privacy`.
 */
const TITLES = {
  'terms-of-service': 'Terms of use',
  ':locale/privacy': 'Privacy policy',
  help: 'Help',
  offer: 'Prices and guarantees',
}

const STAND_IN = 'This page stands in for the insurer’s own.'

/** The pages that the app opens in the browser. */
export const publicSite: Area = ({ outside }) => {
  for (const [path, title] of Object.entries(TITLES)) {
    outside.get(`/site/${path}`, (c) => c.html(toolPage(title, STAND_IN)))
  }
  outside.get('/teleconsultation/:page{app|store}', (c) =>
    c.html(toolPage('Tele-consultation', `This page stands in for the partner’s ${c.req.param('page')}.`)),
  )
  outside.get('/try-at-home', (c) => c.html(tryAtHomePage()))
  outside.get('/app-center/:system{ios|android}', (c) => c.html(toolPage('Internal builds', STAND_IN)))
  outside.get('/web', (c) => c.html(toolPage('Kivo’s website', STAND_IN)))
  outside.get('/web/login', (c) => c.html(toolPage('Log in to Kivo’s website', STAND_IN)))
  // The braces hold a regular expression, hence the escaped dots. The message reaches the page
  // only if `faceIndicator` is exactly `true`.
  outside.get('/web/eyewear/:page{vto\\.html|vto-beta\\.html|mobile-vto}', (c) =>
    c.html(
      tryOnPage(c.req.query('faceIndicator') === 'true' ? c.req.query('faceIndicatorMessage') : undefined),
    ),
  )
  outside.get('/web/fr-fr/assurance-sante/tns', (c) =>
    c.html(toolPage('Cover for the self-employed', STAND_IN)),
  )
}
