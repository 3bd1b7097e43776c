/** The URL schemes that the app registers. Canada shares the French one. */
export const APP_SCHEMES = {
  fr: 'kivomobile',
  es: 'dorererodode',
  be: 'zadizizavedi',
  ca: 'kivomobile',
} as const

export interface IncomingLink {
  uri: string
  /** Opened by the app itself, not by a mail, a page or another app. */
  isFromApp: boolean
}

let listener: ((link: IncomingLink) => void) | undefined
let waiting: IncomingLink | undefined

/** Each link is handed over once. While nobody listens (at start, between two countries) the last one waits. */
export const linkInbox = {
  put(link: IncomingLink) {
    if (listener) listener(link)
    else waiting = link
  },

  listen(onLink: (link: IncomingLink) => void) {
    listener = onLink
    const link = waiting
    waiting = undefined
    if (link) onLink(link)
    return () => {
      if (listener === onLink) listener = undefined
    }
  },
}

// These run code, or read what lies on the device.
const REFUSED =
  /^(javascript|vbscript|data|blob|file|filesystem|content|intent|android-app|about|view-source)$/

/** Sorts a link for both platforms: only what is safe, and not the app's own, reaches `openOutside`. */
export async function openSafely(uri: string, openOutside: (uri: string) => unknown) {
  try {
    // The parser sees through the tricks that a browser would: " Java\nScript:".
    const { protocol, href } = new URL(uri)
    const scheme = protocol.slice(0, -1)
    if (REFUSED.test(scheme)) return false
    // Our own links never pass through the system, where another app could claim the scheme.
    if (Object.values<string>(APP_SCHEMES).includes(scheme)) linkInbox.put({ uri, isFromApp: true })
    else await openOutside(href)
    return true
  } catch {
    return false
  }
}
