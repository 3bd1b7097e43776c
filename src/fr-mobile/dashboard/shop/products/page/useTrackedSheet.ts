import { useState } from 'react'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

/** A sheet of the product page. Each opening and each closing is a press of its own for analytics. */
export function useTrackedSheet(name: string) {
  const { trackEvent } = useTracking()
  const [isOpen, setIsOpen] = useState(false)

  function turn(open: boolean) {
    // A sheet that is sliding away can still be pressed.
    if (open === isOpen) return
    setIsOpen(open)
    trackEvent({ name: 'button_clicked', properties: { name: `${name}_${open ? 'open' : 'close'}` } })
  }
  return { isOpen, open: () => turn(true), close: () => turn(false) }
}
