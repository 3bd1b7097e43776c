import type { readPublicPage as onPhones } from './publicPage'

/** Other sites don't let a page read them, so asking would only tell them of the visit. */
export const readPublicPage: typeof onPhones = async () => undefined
