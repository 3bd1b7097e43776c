import { lazy, Suspense } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

export interface VideoProps {
  uri: string
  /** What a screen reader calls it. */
  label?: string
  /** Plays at once, where the system lets it. */
  autoPlay?: boolean
  contentFit?: 'contain' | 'cover'
  style?: StyleProp<ViewStyle>
}

const WebView = lazy(() => import('react-native-webview'))

const attribute = (text: string) => `"${text.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}"`

/** The system's player with its controls, paused at first unless it plays by itself. */
export function Video({ uri, label = '', autoPlay = false, contentFit = 'contain', style }: VideoProps) {
  const html = `<meta name="viewport" content="width=device-width"><body style="margin:0;background:#000">
    <video src=${attribute(uri)} aria-label=${attribute(label)} controls playsinline ${autoPlay ? 'autoplay' : ''}
      style="width:100%;height:100vh;object-fit:${contentFit}"></video>`
  return (
    <View style={style}>
      <Suspense>
        <WebView
          source={{ html }}
          scrollEnabled={false}
          allowsInlineMediaPlayback
          allowsFullscreenVideo
          mediaPlaybackRequiresUserAction={!autoPlay}
        />
      </Suspense>
    </View>
  )
}
