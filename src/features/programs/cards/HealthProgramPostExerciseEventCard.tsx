import type { PostExerciseEvent } from '@/api-sdk/content/programJourney'
import type { HealthProgramCoach } from '@/api-sdk/content/programs'
import { Box, ButtonNext, Card, HeadingNext, Text, VStack, type CardProps } from '@/design-system'
import { toEvent } from '../destinations'
import { usePostExerciseEvent } from '../events/usePostExerciseEvent'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useT } from '../typed'
import { AvailabilityCountdownTag } from './AvailabilityCountdownTag'
import { PersonalizedText } from './PersonalizedText'
import { PostExerciseEventIcon } from './PostExerciseEventIcon'
import type { ProgramProps } from './props'

interface Props extends ProgramProps<FullHealthProgram> {
  event: PostExerciseEvent
  coach: HealthProgramCoach
}

interface CardOfEventProps extends Props, Pick<CardProps, 'shadow'> {
  nextTask: { day: number }
}

/** What waits for the member after their last day. Unless the next one waits for it, too, the card counts down to that. */
export function HealthProgramPostExerciseEventCard({ shadow, nextTask, ...props }: CardOfEventProps) {
  const { program, event, coach } = props
  const { isMandatoryEvent } = usePostExerciseEvent(program)
  return (
    <Card shadow={shadow}>
      <VStack gap="$px16" sx={{ alignItems: 'center' }}>
        <PostExerciseEventIcon event={event} coach={coach} />
        <VStack gap="$px4">
          <HeadingNext level="h3" size="sm" align="center">
            <PersonalizedText program={program}>{event.title}</PersonalizedText>
          </HeadingNext>
          <Text color="grey700" textAlign="center">
            <PersonalizedText program={program}>{event.message}</PersonalizedText>
          </Text>
        </VStack>
        <PostExerciseEventButton {...props} size="sm" />
        {!isMandatoryEvent(event) && (
          <Box>
            <AvailabilityCountdownTag day={nextTask.day} />
          </Box>
        )}
      </VStack>
    </Card>
  )
}

const labels = {
  HealthProgramPostExerciseVideoEventRecord: 'watch',
  HealthProgramPostExerciseCheckupEventRecord: 'answer',
  HealthProgramPostExerciseTeleconsultationEventRecord: 'talk',
  HealthProgramPostExerciseRewardEventRecord: 'goOn',
} as const

/** What has a page is over once the member has been through it, and a reward once it is pressed. */
export function PostExerciseEventButton({
  program,
  event,
  coach,
  onOpen,
  size,
}: Props & { size: 'sm' | 'md' }) {
  const t = useT()
  const { completeEvent } = usePostExerciseEvent(program)
  const step = toEvent(program, event)
  return (
    <ButtonNext
      size={size}
      onPress={() => {
        if (step) onOpen(step)
        else completeEvent(event)
      }}
    >
      {t(`healthProgram:postExercise.event.${labels[event.__typename]}`, { coachName: coach.firstName })}
    </ButtonNext>
  )
}
