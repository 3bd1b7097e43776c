/*
 * Shows the browser's own player with its controls, and asks it to fetch only the metadata before
 * playback.
 */
import { View } from 'react-native'
import type { VideoProps } from './video'

export function Video({ uri, label, autoPlay, contentFit, style }: VideoProps) {
  return (
    <View style={style}>
      <video
        src={uri}
        aria-label={label}
        controls
        autoPlay={autoPlay}
        preload="metadata"
        style={{ width: '100%', height: '100%', objectFit: contentFit }}
      />
    </View>
  )
}
