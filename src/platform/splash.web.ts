import type { Splash } from './splash'

// The splash stands in public/index.html and stays until it is removed.
export const splash: Splash = {
  keep: () => {},
  hide: () => document.getElementById('splash')?.remove(),
}
