import { lazy, Suspense } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

export interface VideoProps {
  uri: string
  /** What a screen reader calls it. */
  label?: string
  style?: StyleProp<ViewStyle>
}

const WebView = lazy(() => import('react-native-webview'))

const attribute = (text: string) => `"${text.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}"`

/** The system's player with its controls, paused at first. */
export function Video({ uri, label = '', style }: VideoProps) {
  const html = `<meta name="viewport" content="width=device-width"><body style="margin:0;background:#000">
    <video src=${attribute(uri)} aria-label=${attribute(label)} controls playsinline style="width:100%;height:100vh"></video>`
  return (
    <View style={style}>
      <Suspense>
        <WebView source={{ html }} scrollEnabled={false} allowsInlineMediaPlayback allowsFullscreenVideo />
      </Suspense>
    </View>
  )
}
