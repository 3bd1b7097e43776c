import Slider from '@react-native-community/slider'

/** Times are in seconds. */
export interface SeekBarProps {
  position: number
  duration: number
  step: number
  onSeek(position: number): void
  label: string
  /** The position as a screen reader says it. */
  valueText: string
  color: string
  disabled?: boolean
}

/** The slider of a player. It takes the width that is left in its row. */
export function SeekBar({
  position,
  duration,
  step,
  onSeek,
  label,
  valueText,
  color,
  disabled,
}: SeekBarProps) {
  return (
    <Slider
      value={position}
      maximumValue={duration}
      step={step}
      onValueChange={onSeek}
      disabled={disabled}
      tapToSeek
      accessibilityLabel={label}
      accessibilityValue={{ text: valueText }}
      thumbTintColor={color}
      minimumTrackTintColor={color}
      maximumTrackTintColor={`${color}66`}
      style={{ flex: 1, height: 44 }}
    />
  )
}
