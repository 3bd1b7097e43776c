import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { baseNumber, Box, isSmallScreen, Screen, Text, type Color, type Sx } from '@/design-system'
import { ExercisePlayPauseButton } from './ExercisePlayPauseButton'
import { ExerciseTitle } from './ExercisePage'
import { MeditationRings } from './MeditationRings'
import { SeekRelativeButton } from './SeekRelativeButton'

interface Props {
  title: string
  remainingTime: string
  contentColor: Color
  isPlaying: boolean
  isFinished: boolean
  onTogglePlay(): void
  onSeekRelative(seconds: number): void
}

const SEEK_SECONDS = 10
const face: Sx = { flexGrow: 1, alignItems: 'center', justifyContent: 'center' }

/** The face of a meditation that has no animation of its own. */
export function MeditationAnimationRings({ title, remainingTime, contentColor, ...controls }: Props) {
  return (
    <>
      <ExerciseTitle color={contentColor}>{title}</ExerciseTitle>
      <Box sx={face}>
        <View style={styles.rings}>
          <MeditationRings color="white" animating={controls.isPlaying} />
        </View>
        <Text color={contentColor} sx={{ marginTop: baseNumber * (isSmallScreen ? 4 : 12), opacity: 0.6 }}>
          {remainingTime}
        </Text>
      </Box>
      <Controls {...controls} />
    </>
  )
}

type ControlProps = Pick<Props, 'isPlaying' | 'isFinished' | 'onTogglePlay' | 'onSeekRelative'>

/** The seconds that pass don't draw them again. */
const Controls = memo(function Controls({
  isPlaying,
  isFinished,
  onTogglePlay,
  onSeekRelative,
}: ControlProps) {
  return (
    <Screen.FixedContent width="fill" style={styles.controls}>
      <SeekRelativeButton offset={-SEEK_SECONDS} onPress={() => onSeekRelative(-SEEK_SECONDS)} />
      <ExercisePlayPauseButton isPlaying={isPlaying} disabled={isFinished} onPress={onTogglePlay} />
      <SeekRelativeButton offset={SEEK_SECONDS} onPress={() => onSeekRelative(SEEK_SECONDS)} />
    </Screen.FixedContent>
  )
})

const styles = StyleSheet.create({
  rings: { width: 300, height: 300 },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: baseNumber * (isSmallScreen ? 1 : 2),
  },
})
