import type { PostExerciseEvent } from '@/api-sdk/content/programJourney'
import { useGoBack } from '@/design-system/screen/surroundings'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { usePostExerciseEvent } from '../events/usePostExerciseEvent'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import { HealthProgramVideoPlayer } from '../player/HealthProgramVideoPlayer'
import type { FullHealthProgram } from '../program/HealthProgram'
import type { ProgramScreen } from '../typed'
import { EventPage } from './EventPage'

export default function HealthProgramPostExerciseVideoScreen({
  route,
}: ProgramScreen<'HealthProgramPostExerciseVideo'>) {
  return (
    <EventPage {...route.params} kind="HealthProgramPostExerciseVideoEventRecord">
      {({ program, event }) => <Film program={program} event={event} />}
    </EventPage>
  )
}

interface Props {
  program: FullHealthProgram
  event: PostExerciseEvent & { __typename: 'HealthProgramPostExerciseVideoEventRecord' }
}

/** A film that follows a day. It is over once it has been seen to its end. */
function Film({ program, event }: Props) {
  const close = useCloseScreen()
  const goBack = useGoBack()
  // From a space, this is the only page of its stack, which then closes with it.
  const leave = () => void (close() || goBack())
  const { completeEvent } = usePostExerciseEvent(program)
  return (
    <HealthProgramScreenContainer program={program}>
      <HealthProgramVideoPlayer
        program={program}
        video={event.video}
        onVideoPlayerEvent={(type) => type === 'completed' && completeEvent(event)}
        onClose={leave}
      />
    </HealthProgramScreenContainer>
  )
}
