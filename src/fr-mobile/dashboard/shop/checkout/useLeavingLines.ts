import { useEffect, useState } from 'react'
import type { ShopCart, ShopCartLine } from '@/api-sdk/storefront/nodes'

/** In milliseconds. */
export const LEAVING = 300

const isIn = (lines: readonly ShopCartLine[], { id }: ShopCartLine) => lines.some((line) => line.id === id)

/** A line that was removed stays for as long as it takes to fade, so that the others don't jump under the finger. */
export function useLeavingLines({ lines: { nodes: lines } }: ShopCart) {
  const [drawn, setDrawn] = useState(lines)
  const hasLeaving = drawn.some((line) => !isIn(lines, line))
  if (!hasLeaving && drawn !== lines) setDrawn(lines)

  useEffect(() => {
    if (!hasLeaving) return
    const timer = setTimeout(() => setDrawn(lines), LEAVING)
    return () => clearTimeout(timer)
  }, [hasLeaving, lines])

  return {
    lines: drawn.map((line) => lines.find(({ id }) => id === line.id) ?? line),
    isLeaving: (line: ShopCartLine) => !isIn(lines, line),
  }
}
