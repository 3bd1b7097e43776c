import { CameraView, type BarcodeScanningResult, type BarcodeSettings } from 'expo-camera'
import { useRef } from 'react'

export interface BarcodeCameraProps {
  /** Of the browser's field and its button. */
  labels: { number: string; search: string }
  /** Digits, but for what is typed into the browser's field. */
  onBarcode(code: string): void
  /** There is no camera, or another app holds it. */
  onUnavailable(): void
}

/** False where the number is typed: nobody has to allow a camera for that. */
export const readsWithCamera: boolean = true

// An American code is a European one with a leading zero, and Android tells them apart.
const PRODUCT_CODES: BarcodeSettings = { barcodeTypes: ['ean13', 'ean8', 'upc_a'] }
const REPEAT_AFTER_MS = 3000

/** Fills its parent, and reads the numbers of products for as long as it is mounted. */
export function BarcodeCamera({ onBarcode, onUnavailable }: BarcodeCameraProps) {
  const last = useRef({ data: '', at: 0 })

  // The kit reports what it sees many times a second.
  function report({ data }: BarcodeScanningResult) {
    const at = Date.now()
    if (data === last.current.data && at - last.current.at < REPEAT_AFTER_MS) return
    last.current = { data, at }
    onBarcode(data)
  }
  return (
    <CameraView
      style={{ flex: 1 }}
      barcodeScannerSettings={PRODUCT_CODES}
      onBarcodeScanned={report}
      onMountError={onUnavailable}
    />
  )
}
