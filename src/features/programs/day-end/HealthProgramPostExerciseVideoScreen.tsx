/*
 * Plays the film that an event of a finished day brings. The slugs of the route go to
 * `EventScreen`, which finds the event and passes it to `Film` with the programme and a way to
 * leave.
 */
import { usePostExerciseEvent } from '../events/usePostExerciseEvent'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import { HealthProgramVideoPlayer } from '../player/HealthProgramVideoPlayer'
import type { ProgramScreen } from '../typed'
import { EventScreen, type ProgramEvent } from './EventScreen'

export default function HealthProgramPostExerciseVideoScreen({
  route,
}: ProgramScreen<'HealthProgramPostExerciseVideo'>) {
  return (
    <EventScreen {...route.params} kind="HealthProgramPostExerciseVideoEventRecord">
      {(page) => <Film {...page} />}
    </EventScreen>
  )
}

/** A film that follows a day. It is over once it has been seen to its end. */
function Film({ program, event, leave }: ProgramEvent<'HealthProgramPostExerciseVideoEventRecord'>) {
  const { completeEvent } = usePostExerciseEvent(program)
  // Completing the event doesn't close the page: that waits for the player's `onClose`. A film
  // closed before its "completed" event stays open as an event.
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
