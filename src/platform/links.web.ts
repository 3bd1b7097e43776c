import { alerts } from './alerts'
import { linkInbox, openSafely } from './linkInbox'
import type { Links } from './links'
import { startedWith, systemWords } from './page.web'

// A browser can't be opened by the app's schemes: /app?link=… starts it, the event "kivo-link" reaches it later.
const receive = (uri: unknown) => typeof uri === 'string' && linkInbox.put({ uri, isFromApp: false })
receive(startedWith.link)
window.addEventListener('kivo-link', (event) => receive((event as CustomEvent<unknown>).detail), true)
// A page of the local server in another tab returns by this key, as a page on a phone does by the scheme.
window.addEventListener('storage', ({ key, newValue }) => key === 'kivo-link' && receive(newValue))

const open = (url: string) => openSafely(url, (href) => window.open(href, '_blank', 'noopener,noreferrer'))

export const links: Links = {
  open,
  openInBrowser: open,
  async openSettings() {
    const { settings, close } = systemWords()
    alerts.show({ title: settings, buttons: [{ text: close }], cancelable: true })
  },
  listen: (onLink) => linkInbox.listen(onLink),
}
