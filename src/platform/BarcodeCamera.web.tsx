import { useState } from 'react'
import type { BarcodeCameraProps } from './BarcodeCamera'

export const readsWithCamera = false

/** Takes the number that is printed below the bars. */
export function BarcodeCamera({ label, onBarcode }: BarcodeCameraProps) {
  const [number, setNumber] = useState('')
  return (
    <form
      onSubmit={(event) => {
        event.preventDefault()
        onBarcode(number)
      }}
      style={{ margin: 'auto', width: '50%' }}
    >
      <input
        type="search"
        inputMode="numeric"
        enterKeyHint="search"
        autoComplete="off"
        aria-label={label}
        value={number}
        onChange={(event) => setNumber(event.target.value)}
        style={{
          boxSizing: 'border-box',
          width: '100%',
          height: 48,
          border: 0,
          borderRadius: 12,
          font: 'inherit',
          fontSize: 16,
          textAlign: 'center',
        }}
      />
    </form>
  )
}
