import type { PostExerciseEvent } from '@/api-sdk/content/programJourney'
import type { HealthProgramCoach } from '@/api-sdk/content/programs'
import { ButtonNext, Card, HeadingNext, Text, VStack, type CardProps } from '@/design-system'
import { toEvent, type ProgramStep } from '../destinations'
import { usePostExerciseEvent } from '../events/usePostExerciseEvent'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useT } from '../typed'
import { PersonalizedText } from './PersonalizedText'
import { PostExerciseEventIcon } from './PostExerciseEventIcon'

interface Props {
  program: FullHealthProgram
  event: PostExerciseEvent
  coach: HealthProgramCoach
  onOpen(step: ProgramStep): void
}

/** What waits for the member after their last day. */
export const HealthProgramPostExerciseEventCard = ({
  shadow,
  ...props
}: Props & Pick<CardProps, 'shadow'>) => {
  const { program, event, coach } = props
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
