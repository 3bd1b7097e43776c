import { useEffect, useRef } from 'react'
import { createPortal } from 'react-dom'
import { backKey } from '@/platform/backKey'
import type { TooltipLayerProps } from './TooltipLayer'

// No modal here: it would take the focus and the pointer from the trigger.
export function TooltipLayer({ onDismiss, children }: TooltipLayerProps) {
  const layer = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const listening = new AbortController()
    const options = { capture: true, signal: listening.signal }
    function dismissOnEscape(event: KeyboardEvent) {
      if (event.key !== 'Escape') return
      // A sheet underneath closes on the same event.
      event.stopPropagation()
      onDismiss()
    }
    function dismissOutside({ target }: Event) {
      if (!layer.current?.contains(target as Node)) onDismiss()
    }
    addEventListener('keyup', dismissOnEscape, options)
    addEventListener('pointerdown', dismissOutside, options)
    addEventListener('scroll', onDismiss, options)
    return () => listening.abort()
  }, [onDismiss])

  useEffect(() => backKey.take(onDismiss), [onDismiss])

  return createPortal(
    <div ref={layer} style={{ position: 'fixed', inset: 0, zIndex: 10000, pointerEvents: 'none' }}>
      {children}
    </div>,
    document.body,
  )
}
