import WebView from 'react-native-webview'
import { webViewProps } from './webView'

export interface WebPageProps {
  uri: string
  /** What a screen reader calls it. */
  label: string
  /** On iOS, whether a swipe moves between the pages that were visited. */
  canSwipeBack?: boolean
  /**
   * Gets every address that is shown, and may get one twice. A browser tells only those of the app's origin, and
   * those that a page itself tells by `parent.postMessage({ address: location.href }, '*')`.
   */
  onAddress?(address: string): void
  /** This page, or one that it led to, couldn't be loaded. */
  onFailure?(): void
}

/** A web page inside the app, which forgets its visitor. It fills the space that it is given. */
export function WebPage({ uri, label, canSwipeBack, onAddress, onFailure }: WebPageProps) {
  return (
    <WebView
      {...webViewProps}
      source={{ uri }}
      aria-label={label}
      startInLoadingState
      allowsBackForwardNavigationGestures={canSwipeBack}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onError={() => onFailure?.()}
      onHttpError={({ nativeEvent }) => {
        onAddress?.(nativeEvent.url)
        onFailure?.()
      }}
    />
  )
}
