import { StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, Motion } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { getTaskPicture } from '../../program/descriptions'
import type { HealthProgramTask } from '../../program/HealthProgram'

interface Place {
  size: number
  place: ViewStyle
  turn: string
  radius: number
  blurRadius?: number
}

/** The first day is sharp and in front. The next two float round it, out of focus. */
const places: Place[] = [
  { size: 150, place: { left: 40, top: 60 }, turn: '10deg', radius: 40 },
  { size: 100, place: { left: 120, top: 0 }, turn: '-10deg', radius: 20, blurRadius: 8 },
  { size: 120, place: { left: 100, top: 150 }, turn: '-10deg', radius: 25, blurRadius: 3 },
]

/** A programme of fewer days leaves the other places empty. */
export const FirstDays = ({ tasks }: { tasks: readonly HealthProgramTask[] }) => (
  <View style={styles.area}>
    {places
      .flatMap(({ size, place, turn, radius, blurRadius }, index) => {
        const task = tasks[index]
        if (!task) return []
        const isFirst = index === 0
        return (
          <Motion.Floating
            key={task.id}
            containerStyle={{ position: 'absolute', ...place }}
            {...(!isFirst && { amplitudeX: 5, amplitudeY: 5 })}
          >
            <DatoImage
              image={getTaskPicture(task)}
              width={size}
              height={size}
              blurRadius={blurRadius}
              style={[
                { borderRadius: radius, overflow: 'hidden', transform: [{ rotate: turn }] },
                !isFirst && styles.framed,
              ]}
            />
          </Motion.Floating>
        )
      })
      .reverse()}
  </View>
)

const styles = StyleSheet.create({
  area: { width: 260, height: 270, marginTop: 80 },
  framed: { borderWidth: 1, borderColor: colors.grey200 },
})
