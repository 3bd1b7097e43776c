/** What each web page of the insurer says of itself. The app has none, not even in a browser. */
export interface KivoGlobals {
  /** The API that the page was served for. */
  apiHost?: string
  /** The environment's name. */
  KIVO_ENV?: string
}

/** Ask anew each time: a page defines them once it has loaded. */
export const pageGlobals = () => (globalThis as { KivoGlobals?: KivoGlobals }).KivoGlobals

export const getPlatform = () => (pageGlobals() ? 'web' : 'mobile')

/** Heads what a page keeps in the browser, where the app may keep the same for another member. */
export const pagePrefix = () => (pageGlobals() ? 'page-' : '')
