import type { WebViewProps } from 'react-native-webview'
import { links } from './links'

// Android keeps a site's own storage even so. The tab's storage is new with each view: it tells a site's first page.
const FORGET_FORMER_VISIT = `try {
  if (!sessionStorage.visited) localStorage.clear()
  sessionStorage.visited = true
} catch {}
true`

/** For every web view in which a member can sign in: whoever opens the next one is a stranger to the site. */
export const webViewProps = {
  // On iOS "cacheEnabled" wouldn't do: it leaves the cookies in the store that outlives the app.
  incognito: true,
  injectedJavaScriptBeforeContentLoaded: FORGET_FORMER_VISIT,
  // On iOS. Android's side is mended in the kit: see scripts/mend-packages.mjs.
  mediaCapturePermissionGrantType: 'deny',
  // The kit would hand every link that isn't a page to the system, ours too, which another app could claim.
  originWhitelist: ['*'],
  onShouldStartLoadWithRequest({ url }) {
    const isPage = /^(https?|about):/i.test(url)
    if (!isPage) void links.open(url)
    return isPage
  },
} satisfies WebViewProps
