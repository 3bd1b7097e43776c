/*
 * Shows the remaining time as a small label that follows the playhead, and so the target while a
 * seek is under way.
 */
import { BaseText, Box } from '@/design-system'
import { msToTimeString } from '@/foundation/durations'
import { usePlayhead, type Playhead } from './playhead'

/** What is left of the exercise, over the corner of its film. */
export function ExerciseTime({ playhead }: { playhead: Playhead }) {
  // Selects the finished text, not the milliseconds, so that reports which leave the text
  // unchanged cause no redraw.
  const time = usePlayhead(playhead, ({ currentTime, duration }) => msToTimeString(duration - currentTime))
  return (
    <Box
      aria-hidden
      sx={{
        position: 'absolute',
        top: 12,
        right: 16,
        paddingHorizontal: '$px8',
        borderRadius: '$px12',
        backgroundColor: '#00000080',
      }}
    >
      <BaseText weight="medium" color="white" style={{ fontVariant: ['tabular-nums'] }}>
        {time}
      </BaseText>
    </Box>
  )
}
