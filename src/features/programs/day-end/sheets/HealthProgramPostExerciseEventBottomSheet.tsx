import type { PostExerciseEvent } from '@/api-sdk/content/programJourney'
import type { HealthProgramCoach } from '@/api-sdk/content/programs'
import { Box, ButtonNext, VStack } from '@/design-system'
import { PostExerciseEventButton } from '../../cards/HealthProgramPostExerciseEventCard'
import { PostExerciseEventIcon } from '../../cards/PostExerciseEventIcon'
import type { ProgramProps } from '../../cards/props'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import { useT } from '../../typed'
import { HealthProgramPostExerciseBottomSheet, type StepProps } from './HealthProgramPostExerciseBottomSheet'

interface Props extends StepProps, ProgramProps<FullHealthProgram> {
  event: PostExerciseEvent
  coach: HealthProgramCoach
  onSkip(): void
}

/** A film, a check-up, a conversation or a reward. Who puts it off finds it in the space. */
export function HealthProgramPostExerciseEventBottomSheet(props: Props) {
  const { program, event, coach, onOpen, onSkip, ...sheet } = props
  const t = useT()
  const format = useFormatProgramString(program)
  return (
    <HealthProgramPostExerciseBottomSheet
      {...sheet}
      title={format(event.title)}
      subtitle={format(event.message)}
    >
      <Box sx={{ alignItems: 'center' }}>
        <PostExerciseEventIcon event={event} coach={coach} />
      </Box>
      <VStack gap="$px8">
        <PostExerciseEventButton {...{ program, event, coach, onOpen }} size="md" />
        {event.__typename !== 'HealthProgramPostExerciseRewardEventRecord' && (
          <ButtonNext size="sm" variant="plain" onPress={onSkip}>
            {t('healthProgram:postExercise.event.later')}
          </ButtonNext>
        )}
      </VStack>
    </HealthProgramPostExerciseBottomSheet>
  )
}
