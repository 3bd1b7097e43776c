import { useState } from 'react'
import type { EyeCameraProps } from './EyeCamera'

const FURTHEST_METRES = 4

/** A browser can't find eyes in a picture: a slider says how far away they are. */
export function EyeCamera({ label, onDistance }: EyeCameraProps) {
  const [metres, setMetres] = useState(0)

  function move(to: number) {
    setMetres(to)
    onDistance(to * 1000)
  }
  return (
    <input
      type="range"
      min={0}
      max={FURTHEST_METRES}
      step={0.1}
      value={metres}
      onChange={(event) => move(event.target.valueAsNumber)}
      aria-label={label}
      aria-valuetext={`${metres} m`}
      style={{ margin: 'auto', width: '80%', height: 44 }}
    />
  )
}
