import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { createPortal } from 'react-dom'
import { placeBanners } from './notificationBanner.web'
import { element } from './page.web'
import type { TopLayerProps } from './TopLayer'

const CSS = `display: flex; flex-direction: column; width: 100%; height: 100%; max-width: none; max-height: none;
  padding: 0; border: 0; outline: 0; background: #fff`

// A modal dialog makes the whole rest of the page inert, also what is added to it later.
export function TopLayer({ label, onBack, children }: TopLayerProps) {
  const [dialog] = useState(() => element('dialog', { ariaLabel: label }))
  const goBack = useEffectEvent(onBack)

  useLayoutEffect(() => {
    const listening = new AbortController()
    const { signal } = listening
    function refuseToClose(event: Event) {
      event.preventDefault()
      goBack()
    }
    dialog.addEventListener('cancel', refuseToClose, { signal })
    // A second Escape can't be refused, so none may get that far. Sheets below listen on the whole page.
    function takeEscape(event: KeyboardEvent) {
      if (event.key !== 'Escape') return
      if (event.type === 'keyup') event.stopPropagation()
      else if ([...document.querySelectorAll('dialog[open]')].at(-1) === dialog) refuseToClose(event)
    }
    for (const type of ['keydown', 'keyup'] as const)
      addEventListener(type, takeEscape, { signal, capture: true })

    dialog.setAttribute('closedby', 'none')
    dialog.setAttribute('style', CSS)
    document.body.append(dialog)
    dialog.showModal()
    placeBanners(dialog)
    return () => {
      listening.abort()
      placeBanners(document.body)
      dialog.close() // gives the focus back
      dialog.remove()
    }
  }, [dialog])

  return createPortal(children, dialog)
}
