import { StatusBar } from 'expo-status-bar'
import { StyleSheet } from 'react-native'
import type { StandaloneVideoRecord } from '@/api-sdk/content/exercises'
import { Box } from '@/design-system'
import { Image } from '@/platform/Image'
import { useCloseAtEnd } from '@/shared/health-content/video/useCloseAtEnd'
import { VideoPlayer, type VideoPlayerProps } from '@/shared/health-content/video/VideoPlayer'
import { logger } from '../logger'
import { getExerciseTitle } from '../program/descriptions'
import type { HealthProgram } from '../program/HealthProgram'

interface Props extends Pick<VideoPlayerProps, 'subtitle' | 'onVideoPlayerEvent'> {
  program: Pick<HealthProgram, 'slug' | 'spaceSlug'>
  video: Pick<StandaloneVideoRecord, '__typename' | 'id' | 'title' | 'source' | 'subtitles'>
  onClose(): void
}

/** One film of a programme, over the whole screen, which closes after it. */
export function HealthProgramVideoPlayer({ program, video, onVideoPlayerEvent, onClose, ...rest }: Props) {
  const setHasEnded = useCloseAtEnd(onClose)
  const { id, source, subtitles } = video
  return (
    <Box sx={{ flex: 1, backgroundColor: '$grey900' }}>
      <StatusBar style="light" />
      <Image source={null} blurhash={source.blurhash} style={StyleSheet.absoluteFill} />
      <VideoPlayer
        {...rest}
        style={styles.player}
        title={getExerciseTitle(video)}
        source={{ uri: source.video.streamingUrl }}
        subtitlesUri={subtitles?.url}
        aspectRatio={source.width / source.height}
        trackingData={{
          id,
          type: 'HealthProgramVideo',
          programSlug: program.slug,
          spaceSlug: program.spaceSlug,
        }}
        onVideoPlayerEvent={(type, ...times) => {
          if (type === 'resumed') setHasEnded(false)
          onVideoPlayerEvent?.(type, ...times)
        }}
        onEnd={() => setHasEnded(true)}
        onClose={onClose}
        // Not the record: it tells what the member watches.
        onError={(error) => logger.warn('Unable to play video', { error })}
      />
    </Box>
  )
}

const styles = StyleSheet.create({
  // The colours behind the film stay quiet.
  player: { position: 'absolute', inset: 0, backgroundColor: '#000000b3' },
})
