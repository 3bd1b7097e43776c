import { requireOptionalNativeModule } from 'expo'
import { Linking, Platform } from 'react-native'
import { linkInbox, openSafely, type IncomingLink } from './linkInbox'
import { setting } from './settings'

/** A short link that was followed before the app was installed, and the names of what it carries. */
type OnDeferredLink = (uri: string | undefined, fields: string[]) => void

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

interface InstallLink {
  addListener(event: 'found', listener: (link: { uri?: string; fields: string[] }) => void): unknown
  search(): Promise<void>
}

// Our own module, since the attribution kit's own start tells that service of every link: see modules/install-link.
const installLink = requireOptionalNativeModule<InstallLink>('InstallLink')

let isStarted = false

function start(onDeferredLink: OnDeferredLink) {
  isStarted = true
  // Short links come this way too, as links on their own hosts.
  const receive = (uri: string | null) => uri && linkInbox.put({ uri, isFromApp: false })
  Linking.addEventListener('url', ({ url }) => receive(url))
  Linking.getInitialURL().then(receive, () => {})
  if (!installLink || !setting('BRANCH_KEY')) return
  installLink.addListener('found', ({ uri, fields }) => onDeferredLink(uri, fields))
  // Without it only the attribution of an installation is lost.
  installLink.search().catch(() => {})
}

/** Unless it names a browser, the kit asks the system, which hands a link of ours back to the app. */
async function openTab(url: string) {
  const { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } = await import('expo-web-browser')
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync()
  // A browser that has no tabs for other apps opens as a whole.
  return openBrowserAsync(url, { browserPackage: preferredBrowserPackage ?? browserPackages[0] })
}

export const links: Links = {
  open: (url) => openSafely(url, (href) => Linking.openURL(href)),
  openInBrowser: (url) => (Platform.OS === 'android' ? openSafely(url, openTab) : links.open(url)),
  openSettings: () => Linking.openSettings(),
  listen(onLink, onDeferredLink) {
    if (!isStarted) start(onDeferredLink)
    return linkInbox.listen(onLink)
  },
}
