import type { StandaloneVideoRecord } from '@/api-sdk/content/exercises'
import { FullScreenVideo, type FullScreenVideoProps } from '@/shared/health-content/video/FullScreenVideo'
import { logger } from '../logger'
import { getExerciseTitle } from '../program/descriptions'
import type { HealthProgram } from '../program/HealthProgram'

interface Props extends Pick<FullScreenVideoProps, 'subtitle' | 'onVideoPlayerEvent' | 'onClose'> {
  program: Pick<HealthProgram, 'slug' | 'spaceSlug'>
  video: Pick<StandaloneVideoRecord, '__typename' | 'id' | 'title' | 'source' | 'subtitles'>
}

/** One film of a programme. */
export const HealthProgramVideoPlayer = ({ program, video, ...player }: Props) => (
  <FullScreenVideo
    {...player}
    film={video.source}
    hasColors
    title={getExerciseTitle(video)}
    subtitlesUri={video.subtitles?.url}
    trackingData={{
      id: video.id,
      type: 'HealthProgramVideo',
      programSlug: program.slug,
      spaceSlug: program.spaceSlug,
    }}
    // Not the record: it tells what the member watches.
    onError={(error) => logger.warn('Unable to play video', { error })}
  />
)
