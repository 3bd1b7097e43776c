import WebView from 'react-native-webview'

export interface WebPageProps {
  uri: string
  /** What a screen reader calls it. */
  label: string
  /** Gets every address that is shown, and may get one twice. A browser tells only those of the app's origin. */
  onAddress?(address: string): void
  /** This page, or one that it led to, couldn't be loaded. */
  onFailure?(): void
}

/** A web page inside the app. It fills the space that it is given. */
export function WebPage({ uri, label, onAddress, onFailure }: WebPageProps) {
  return (
    <WebView
      source={{ uri }}
      aria-label={label}
      startInLoadingState
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onError={() => onFailure?.()}
      onHttpError={({ nativeEvent }) => {
        onAddress?.(nativeEvent.url)
        onFailure?.()
      }}
    />
  )
}
