import type { KeyboardEvent } from 'react'
import type { SeekBarProps } from './SeekBar'

/** In seconds. Left alone, an arrow would move by one step, which nobody can hear. */
const JUMPS = new Map(Object.entries({ ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 }))

// The browser's own control, since the phones' library takes no keys here.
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
  function jump(event: KeyboardEvent) {
    const seconds = JUMPS.get(event.key)
    if (!seconds) return
    event.preventDefault()
    onSeek(Math.min(Math.max(position + seconds, 0), duration))
  }

  return (
    <input
      type="range"
      value={position}
      min={0}
      max={duration}
      step={step}
      onChange={(event) => onSeek(event.target.valueAsNumber)}
      onKeyDown={jump}
      disabled={disabled}
      aria-label={label}
      aria-valuetext={valueText}
      style={{ flex: 1, minWidth: 0, height: 44, margin: 0, accentColor: color, outlineColor: color }}
    />
  )
}
