import { useEffect, useRef, useState } from 'react'
import { Platform } from 'react-native'
import WebView, { type WebViewProps } from 'react-native-webview'
import { links } from './links'
import { webViewProps } from './webView'

export interface WebPageProps {
  uri: string
  /** What a screen reader calls it. */
  label: string
  /** On iOS, whether a swipe moves between the pages that were visited. */
  canSwipeBack?: boolean
  /**
   * Only for a site of our own, which may then use the camera once the member has allowed it to the app. No other site
   * is shown in its place: what the page leads to opens in the browser.
   */
  mayFilm?: boolean
  /** What the page is told as an event "message": once it has loaded, and at each change. */
  message?: string
  /**
   * Gets the texts that this page, or another of its site, posts: by `ReactNativeWebView.postMessage(text)`, and in a
   * browser by `parent.postMessage(text, '*')`.
   */
  onMessage?(text: string): void
  /**
   * Gets every address that is shown, and may get one twice. A browser tells only those of the app's origin, and
   * those that a page itself tells by `parent.postMessage({ address: location.href }, '*')`.
   */
  onAddress?(address: string): void
  /** This page, or one that it led to, couldn't be loaded. */
  onFailure?(): void
}

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined)

const filming = (origin: string | undefined): WebViewProps => ({
  mediaCapturePermissionGrantType: 'grantIfSameHostElseDeny',
  mediaPlaybackRequiresUserAction: false,
  allowsInlineMediaPlayback: true,
  onShouldStartLoadWithRequest(request) {
    // Android asks only about the page itself, and doesn't say so.
    const isPart = request.isTopFrame === false
    if (isPart || originOf(request.url) === origin) return true
    void links.open(request.url)
    return false
  },
})

// A link that asks for a window of its own opens in the page's place on an iPhone, and nowhere on Android.
const openWindow: WebViewProps['onOpenWindow'] = ({ nativeEvent }) => void links.open(nativeEvent.targetUrl)

/** A web page inside the app, which forgets its visitor. It fills the space that it is given. */
export function WebPage(props: WebPageProps) {
  const { uri, label, canSwipeBack, mayFilm, message, onMessage, onAddress, onFailure } = props
  const view = useRef<WebView>(null)
  const origin = originOf(uri)
  // A new record for each page that has loaded, since each has to be told.
  const [loaded, setLoaded] = useState<{ url: string }>()

  useEffect(() => {
    const isOurs = loaded && originOf(loaded.url) === origin
    if (isOurs && message !== undefined) view.current?.postMessage(message)
  }, [loaded, origin, message])

  return (
    <WebView
      {...webViewProps}
      {...(mayFilm && filming(origin))}
      ref={view}
      source={{ uri }}
      aria-label={label}
      startInLoadingState
      allowsBackForwardNavigationGestures={canSwipeBack}
      onOpenWindow={Platform.OS === 'android' ? openWindow : undefined}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onLoad={({ nativeEvent }) => setLoaded({ url: nativeEvent.url })}
      onMessage={
        onMessage &&
        (({ nativeEvent }) => originOf(nativeEvent.url) === origin && onMessage(nativeEvent.data))
      }
      onError={() => onFailure?.()}
      // While the member is in another app, the system may end the page, which then stays white.
      onContentProcessDidTerminate={() => onFailure?.()}
      onRenderProcessGone={() => onFailure?.()}
      onHttpError={({ nativeEvent }) => {
        onAddress?.(nativeEvent.url)
        onFailure?.()
      }}
    />
  )
}
