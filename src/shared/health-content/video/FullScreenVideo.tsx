/*
 * Lays a film over black, or over its own blurred colours, and ties its end to closing. The
 * player's end sets a flag in `useCloseAtEnd`; resuming or seeking takes it back, so that a member
 * who returns to the film isn't sent away. Other props pass through to `VideoPlayer`.
 */
import { StatusBar } from 'expo-status-bar'
import { StyleSheet } from 'react-native'
import type { ContentVideo } from '@/api-sdk/content/values'
import { Box } from '@/design-system'
import { Image } from '@/platform/Image'
import { useCloseAtEnd } from './useCloseAtEnd'
import { VideoPlayer, type VideoPlayerProps } from './VideoPlayer'

/**
 * What is left out here is set below, after the spread. `onVideoPlayerEvent` stays, since it is
 * wrapped and handed on.
 */
export interface FullScreenVideoProps extends Omit<
  VideoPlayerProps,
  'style' | 'source' | 'aspectRatio' | 'onEnd' | 'onSeek' | 'onClose'
> {
  film: ContentVideo
  /** Its colours show around it, in place of black. */
  hasColors?: boolean
  onClose(): void
}

/** An editors' film over the whole screen, which closes a moment after its end. */
export function FullScreenVideo({
  film,
  hasColors,
  onVideoPlayerEvent,
  onClose,
  ...player
}: FullScreenVideoProps) {
  const setHasEnded = useCloseAtEnd(onClose)
  return (
    <Box sx={{ flex: 1, backgroundColor: 'black' }}>
      <StatusBar style="light" />
      {hasColors && <Image source={null} blurhash={film.blurhash} style={StyleSheet.absoluteFill} />}
      <VideoPlayer
        {...player}
        style={styles.player}
        source={{ uri: film.video.streamingUrl }}
        aspectRatio={film.width / film.height}
        onVideoPlayerEvent={(type, ...times) => {
          // The closing is called off before the caller hears of it.
          if (type === 'resumed') setHasEnded(false)
          onVideoPlayerEvent?.(type, ...times)
        }}
        onEnd={() => setHasEnded(true)}
        onSeek={() => setHasEnded(false)}
        onClose={onClose}
      />
    </Box>
  )
}

const styles = StyleSheet.create({
  // The colours behind the film stay quiet.
  player: { position: 'absolute', inset: 0, backgroundColor: '#000000b3' },
})
