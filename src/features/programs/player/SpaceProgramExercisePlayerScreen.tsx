import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useHealthProgramVideoExercise } from '@/api-sdk/content/programs'
import { useSpaceWithSlug } from '@/api-sdk/content/spaces'
import type { HealthProgramExerciseRecord } from '@/api-sdk/content/programExercises'
import { Screen } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useCloseAtEnd } from '@/shared/health-content/video/useCloseAtEnd'
import type { ProgramScreen } from '../typed'
import { HealthProgramExercisePlayer } from './session/HealthProgramExercisePlayer'

export default function SpaceProgramExercisePlayerScreen({
  route: { params },
}: ProgramScreen<'SpaceProgramExercisePlayer'>) {
  const { exerciseId, spaceSlug } = params
  const exercise = useHealthProgramVideoExercise({ id: exerciseId })
  const space = useSpaceWithSlug({ slug: spaceSlug })
  return (
    // The exercise plays without its space, which only an event names.
    <WhenLoaded query={exercise} isWaiting={space.isLoading} mayBeGone>
      {(known) => <SpaceExercise exercise={known} spaceId={space.data?.id} spaceSlug={spaceSlug} />}
    </WhenLoaded>
  )
}

interface Props {
  exercise: HealthProgramExerciseRecord
  spaceId?: string
  spaceSlug?: string
}

function SpaceExercise({ exercise, spaceId, spaceSlug }: Props) {
  const setHasEnded = useCloseAtEnd(useCloseScreen())
  const { trackEvent } = useTracking()
  const item = { exerciseId: exercise.id, exerciseTitle: exercise.title, spaceSlug }
  const trackView = useLatest(() =>
    trackEvent({
      name: 'screen_viewed',
      properties: { content: 'SpaceProgramExercisePlayer', item: { ...item, spaceId } },
    }),
  )
  useFocusEffect(useCallback(() => trackView.current(), [trackView]))

  return (
    <Screen.Container backgroundColor="grey900">
      <HealthProgramExercisePlayer
        exercises={[exercise]}
        trackingData={{ type: 'HealthSpaceVideo', ...item }}
        onComplete={() => setHasEnded(true)}
      />
    </Screen.Container>
  )
}
