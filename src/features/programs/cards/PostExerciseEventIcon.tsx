import type { HealthProgramCoach } from '@/api-sdk/content/programs'
import { Box, Emoji } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { getEventEmoji, type EventKind } from '../path/eventKinds'

const SIDE = 80

/** The coach asks the questions of a check-up, and their portrait says so. */
export const PostExerciseEventIcon = ({ event, coach }: { event: EventKind; coach: HealthProgramCoach }) =>
  event.__typename === 'HealthProgramPostExerciseCheckupEventRecord' ? (
    <Box sx={{ width: SIDE, height: SIDE }}>
      <DatoImage
        image={coach.picture}
        width={48}
        height={48}
        style={{ position: 'absolute', left: 8, bottom: 8, borderRadius: 8, overflow: 'hidden' }}
      />
      <Box sx={{ position: 'absolute', top: 0, right: 0 }}>
        <Emoji visual="❔" size="size32" />
      </Box>
    </Box>
  ) : (
    <Emoji visual={getEventEmoji(event)} size={SIDE} />
  )
