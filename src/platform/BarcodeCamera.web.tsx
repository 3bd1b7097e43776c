import { useState, type CSSProperties } from 'react'
import type { BarcodeCameraProps } from './BarcodeCamera'

export const readsWithCamera = false

/** Takes the number that is printed below the bars. */
export function BarcodeCamera({ labels, onBarcode }: BarcodeCameraProps) {
  const [number, setNumber] = useState('')
  return (
    <form
      onSubmit={(event) => {
        event.preventDefault()
        onBarcode(number)
      }}
      style={form}
    >
      <input
        type="search"
        inputMode="numeric"
        autoComplete="off"
        aria-label={labels.number}
        value={number}
        onChange={(event) => setNumber(event.target.value)}
        style={control}
      />
      {/* An iPhone's keys for digits have none that sends. */}
      <button style={{ ...control, background: '#5c59f3', color: 'white', cursor: 'pointer' }}>
        {labels.search}
      </button>
    </form>
  )
}

/** Above the frame, which would else tint it. */
const form: CSSProperties = {
  zIndex: 1,
  display: 'grid',
  gap: 8,
  margin: 'auto',
  width: '50%',
  maxWidth: 320,
}
const control: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  height: 48,
  border: 0,
  borderRadius: 16,
  font: 'inherit',
  fontSize: 16,
  textAlign: 'center',
}
