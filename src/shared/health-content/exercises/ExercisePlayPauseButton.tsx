import { Icon, PressArea, type Color, type Sx } from '@/design-system'
import { useT } from '../typed'

const VERY_LONG_PRESS_MS = 5000

const square: Sx = {
  width: 72,
  height: 72,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 28,
  borderWidth: 1,
  borderColor: '$grey100',
  backgroundColor: '$white',
  shadowPreset: 'sm',
}

interface Props {
  /** Of the icon. */
  color?: Color
  isPlaying: boolean
  disabled?: boolean
  onPress(): void
  onVeryLongPress?(): void
}

export function ExercisePlayPauseButton({
  color = 'action',
  isPlaying,
  disabled,
  onPress,
  onVeryLongPress,
}: Props) {
  const t = useT()
  return (
    <PressArea
      aria-label={t(isPlaying ? 'player:pause' : 'player:play')}
      disabled={disabled}
      onPress={onPress}
      onLongPress={onVeryLongPress}
      delayLongPress={VERY_LONG_PRESS_MS}
      sx={square}
    >
      <Icon visual={isPlaying ? 'Pause' : 'Play'} size="size40" color={color} />
    </PressArea>
  )
}
