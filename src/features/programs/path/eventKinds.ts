import type { PostExerciseEvent } from '@/api-sdk/content/programJourney'
import type { Translate } from '@/foundation/texts'
import type { ProgramTextKey } from '../typed'

export type EventKind = Pick<PostExerciseEvent, '__typename'>

const kinds = {
  HealthProgramPostExerciseVideoEventRecord: { emoji: '🎁', title: 'videoEvent' },
  HealthProgramPostExerciseCheckupEventRecord: { emoji: '📋', title: 'checkupEvent' },
  HealthProgramPostExerciseTeleconsultationEventRecord: { emoji: '🩺', title: 'teleconsultationEvent' },
  HealthProgramPostExerciseRewardEventRecord: { emoji: '🏆', title: 'rewardEvent' },
} as const satisfies Record<EventKind['__typename'], object>

export const getEventEmoji = ({ __typename }: EventKind) => kinds[__typename].emoji

export const getEventTitleByType = ({ __typename }: EventKind, t: Translate<ProgramTextKey>) =>
  t(`healthProgram:progressPath.${kinds[__typename].title}`)
