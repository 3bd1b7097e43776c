import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { MotionView, type MotionStyle } from '@/design-system'
import { useEdgePadding } from '@/design-system/screen/surroundings'
import { ExercisePlayPauseButton } from './ExercisePlayPauseButton'
import { RiveAnimation, type RiveAnimationHandle, type RiveAnimationSource } from './RiveAnimation'

interface Props {
  animation: RiveAnimationSource
  remainingTime: string
  isPlaying: boolean
  isFinished: boolean
  /** The animation's introduction is over. */
  onReady(): void
  onTogglePlay(): void
  onSkipDebug(): void
}

const CONTROL_BOTTOM = 170
const RISE = 100
const reveal: MotionStyle = {
  transitionProperty: ['opacity', 'transform'],
  transitionDuration: 2000,
  transitionTimingFunction: [0.455, 0.03, 0.515, 0.955],
}

/** The face of a meditation with a programme's own animation. Its control comes after the introduction. */
export function MeditationAnimationRive({
  animation,
  remainingTime,
  isPlaying,
  isFinished,
  onReady,
  onTogglePlay,
  onSkipDebug,
}: Props) {
  const player = useRef<RiveAnimationHandle>(null)
  const [isIntroduced, setIsIntroduced] = useState(false)
  const { paddingBottom = 0 } = useEdgePadding(['bottom'], 0)

  useEffect(() => player.current?.setTextRunValue('remaining_time', remainingTime), [remainingTime])
  useEffect(() => {
    if (isFinished) player.current?.fireState('enter_outro')
  }, [isFinished])

  return (
    <View style={styles.face}>
      <RiveAnimation
        ref={player}
        source={animation}
        style={styles.animation}
        onEvent={({ name }) => {
          if (name !== 'intro_done') return
          setIsIntroduced(true)
          onReady()
        }}
      />
      <MotionView
        aria-hidden={!isIntroduced}
        style={[
          styles.control,
          reveal,
          {
            bottom: CONTROL_BOTTOM + paddingBottom,
            opacity: isIntroduced ? 1 : 0,
            transform: [{ translateY: isIntroduced ? 0 : RISE + paddingBottom }],
          },
        ]}
      >
        <ExercisePlayPauseButton
          color="yellow500"
          isPlaying={isPlaying}
          disabled={isFinished || !isIntroduced}
          onPress={onTogglePlay}
          onVeryLongPress={onSkipDebug}
        />
      </MotionView>
    </View>
  )
}

const styles = StyleSheet.create({
  face: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  animation: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  control: { position: 'absolute', alignSelf: 'center' },
})
