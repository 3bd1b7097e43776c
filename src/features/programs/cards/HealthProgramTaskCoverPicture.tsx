import { View } from 'react-native'
import { colors, screenHorizontalPadding } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useExerciseStatus } from '../exercises/useExerciseStatus'
import { getExercisePicture } from '../program/descriptions'
import type { HealthProgramTask } from '../program/HealthProgram'
import { layPictures } from './coverPictures'

interface Props {
  task: Pick<HealthProgramTask, 'exercises'>
  /** In pixels. The pictures grow and shrink with it. */
  containerWidth: number
  isDarkTheme?: boolean
}

/** The width for which the pictures' measures were drawn. */
const DRAWN_WIDTH = 375 - 2 * screenHorizontalPadding

/** A fan of up to three of the day's exercises. */
export function HealthProgramTaskCoverPicture({ task, containerWidth, isDarkTheme = false }: Props) {
  const { doneExercises } = useExerciseStatus()
  const scaled = (size: number) => Math.round((size * containerWidth) / DRAWN_WIDTH)
  const pictures = layPictures(
    task.exercises.map(({ exercise }) => exercise),
    (id) => id in doneExercises,
  )
  const front = pictures.at(-1)
  if (!front) return null

  return (
    <View style={{ alignSelf: 'center', width: containerWidth, height: scaled(front.height) }}>
      {pictures.map(({ exercise, width, height, move, turn, isBehind }, index) => {
        const style = {
          position: 'absolute',
          left: (containerWidth - scaled(width)) / 2,
          top: (scaled(front.height) - scaled(height)) / 2,
          width: scaled(width),
          height: scaled(height),
          borderRadius: 16,
          transform: [{ translateX: scaled(move) }, { rotate: `${turn}deg` }],
        } as const
        if (!exercise) {
          const backgroundColor = isDarkTheme ? colors.whiteAlpha300 : colors.grey50
          return <View key={index} style={{ ...style, backgroundColor }} />
        }
        return (
          <DatoImage
            key={index}
            image={getExercisePicture(exercise)}
            width={scaled(width)}
            height={scaled(height)}
            style={{ ...style, opacity: isBehind ? 0.5 : 1 }}
          />
        )
      })}
    </View>
  )
}
