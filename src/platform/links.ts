import { Linking, Platform } from 'react-native'
import { linkInbox, openSafely, type IncomingLink } from './linkInbox'
import { setting } from './settings'

/** A short link that was followed before the app was installed. */
type OnDeferredLink = (uri: string | undefined, params: Record<string, unknown>) => void

export interface Links {
  /** Opens a page, a call, a mail or another app. Never rejects: false when it is unsafe or nothing opens it. */
  open(url: string): Promise<boolean>
  /** For a page of a site whose links the system would hand straight back to the app. */
  openInBrowser(url: string): Promise<boolean>
  /** The app's page in the system's settings. */
  openSettings(): Promise<void>
  /** The link that started the app, then each one that arrives. Returns the function that stops listening. */
  listen(onLink: (link: IncomingLink) => void, onDeferredLink: OnDeferredLink): () => void
}

let isStarted = false

function start(onDeferredLink: OnDeferredLink) {
  isStarted = true
  // Short links come this way too, as links on their own hosts.
  const receive = (uri: string | null) => uri && linkInbox.put({ uri, isFromApp: false })
  Linking.addEventListener('url', ({ url }) => receive(url))
  Linking.getInitialURL().then(receive, () => {})
  // Without Branch only the attribution of an installation is lost.
  if (setting('BRANCH_KEY')) startBranch(onDeferredLink).catch(() => {})
}

async function startBranch(onDeferredLink: OnDeferredLink) {
  const { default: branch } = await import('react-native-branch')
  branch.subscribe(({ params, uri }) => {
    if (params?.['+clicked_branch_link'] && !uri) onDeferredLink(params['~referring_link'], params)
  })
}

const openTab = async (url: string) => (await import('expo-web-browser')).openBrowserAsync(url)

export const links: Links = {
  open: (url) => openSafely(url, (href) => Linking.openURL(href)),
  openInBrowser: (url) => (Platform.OS === 'android' ? openSafely(url, openTab) : links.open(url)),
  openSettings: () => Linking.openSettings(),
  listen(onLink, onDeferredLink) {
    if (!isStarted) start(onDeferredLink)
    return linkInbox.listen(onLink)
  },
}
