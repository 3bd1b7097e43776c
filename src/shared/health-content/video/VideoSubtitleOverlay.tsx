/*
 * Draws the subtitle line that belongs to the current moment of a film. The file is fetched and
 * parsed once per address through the query cache, and each new playback time only looks up a cue
 * in the parsed list.
 */
import { useApiQuery } from '@/api-sdk/core'
import { send } from '@/api-sdk/core/http/executeHttpRequest'
import { BaseText, Box } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { cueAt, readSubtitles, type SubtitleCue } from './subtitles'

async function loadSubtitles(uri: string): Promise<SubtitleCue[]> {
  try {
    // Parsing happens inside the try, so a file that is not subtitles is logged just like a failed
    // download.
    return readSubtitles(await send(uri, (answer) => answer.text(), { method: 'GET' }))
  } catch (error) {
    Logger.error(`Failed to download and parse subtitles from uri ${uri}`, { error })
    // Thrown again so that the query sees a failure, not a missing result.
    throw error
  }
}

interface Props {
  uri: string
  /** In seconds. */
  currentTime: number
}

/** What is being said, over the foot of the picture. Without its file the film plays all the same. */
export function VideoSubtitleOverlay({ uri, currentTime }: Props) {
  const { data } = useApiQuery(['subtitles', uri], () => loadSubtitles(uri), {
    shape: [{ from: 'number', to: 'number', text: 'string' }],
  })
  const cue = data && cueAt(data, currentTime)
  // Covers loading, failure, a gap between cues, and a cue left empty once its tags are stripped,
  // which would otherwise draw a bare dark strip.
  if (!cue?.text) return null
  return (
    <Box
      style={{
        position: 'absolute',
        bottom: 0,
        left: 0,
        right: 0,
        alignItems: 'center',
        pointerEvents: 'none',
      }}
      sx={{ padding: '$px8' }}
    >
      <Box sx={{ paddingHorizontal: '$px8', backgroundColor: '#00000080' }}>
        <BaseText size={20} color="white" align="center" sx={{ lineHeight: 28 }}>
          {cue.text}
        </BaseText>
      </Box>
    </Box>
  )
}
