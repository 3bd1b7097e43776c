import { useWindowDimensions, View } from 'react-native'
import { getProgressPathOffsetForIndex } from '@/shared/common-mobile/progress-path/positions'
import { verticalSineWavePathProperties as wave } from '@/shared/common-mobile/progress-path/shapes'
import { HealthProgramProgressPath } from '../path/HealthProgramProgressPath'
import { behindPage, MaskedBackground } from '../path/MaskedBackground'
import { getCurrentDayIndexWithEvents, getProgressPathItemCount } from '../path/places'
import type { ProgramTask } from '../task/TaskPage'

/** How far below the top of the screen the finished day stands. */
const DAY_TOP = 160

/** Shows behind the cards where the finished day lies on the way. It stands still and is no more than a picture. */
export function HealthProgramPostExerciseProgressPath({ program, task }: ProgramTask) {
  const { width } = useWindowDimensions()
  const index = getCurrentDayIndexWithEvents(program, task.day)
  const placeCount = getProgressPathItemCount(program, Infinity)
  const offset = getProgressPathOffsetForIndex(placeCount, index, wave, width)
  return (
    <View aria-hidden style={behindPage}>
      <View style={{ marginTop: DAY_TOP - offset }}>
        <HealthProgramProgressPath
          program={program}
          pathProperties={wave}
          focusedItem={{ index, status: 'done' }}
        />
      </View>
      <MaskedBackground program={program} topRange={[0, 0.12]} bottomRange={[0.28, 0.4]} />
    </View>
  )
}
