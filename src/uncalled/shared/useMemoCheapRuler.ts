import { useState } from 'react'
import { rulerAt, type Ruler } from '@/shared/common-mobile/places/distances'

interface Options {
  currentLatitude?: number | null
  /** How far the ruler still serves, in degrees. */
  maxLatitudeDelta?: number
}

/** One ruler for many distances on a map that moves. None until a latitude is known. */
export function useMemoCheapRuler({ currentLatitude, maxLatitudeDelta }: Options): Ruler | undefined {
  const [kept, setKept] = useState<{ latitude: number; ruler: Ruler }>()
  const serves = (latitude: number) =>
    kept !== undefined && Math.abs(latitude - kept.latitude) <= (maxLatitudeDelta || 5)
  if (typeof currentLatitude === 'number' && !serves(currentLatitude))
    setKept({ latitude: currentLatitude, ruler: rulerAt(currentLatitude) })
  return kept?.ruler
}
