import { use, useCallback, useEffect, useRef, useState } from 'react'
import { FullWidthModalContext } from './FullWidthModalContext'
import { useModalQueryParams, useSetModalQueryParams } from './modalState'

/** Scrolls the full-width modal around it, also to the anchor that the page's address names. Elsewhere it does nothing. */
export function useModalScroll() {
  const { modalElementRef, offset } = use(FullWidthModalContext)
  const params = useModalQueryParams()
  const setParams = useSetModalQueryParams()
  const [currentAnchor] = useState(params.anchor)

  const scrollToElement = useCallback(
    (element: Element | null) => {
      const panel = modalElementRef.current as unknown as HTMLElement | null
      if (!panel || !element) return
      // From the panel's edge and not the window's, since the panel may still be sliding in.
      const distance = element.getBoundingClientRect().top - panel.getBoundingClientRect().top
      panel.scrollBy({ top: distance + offset })
    },
    [modalElementRef, offset],
  )

  const scrollToCurrentAnchor = useCallback(() => {
    if (params.anchor) scrollToElement(document.getElementById(params.anchor))
  }, [params, scrollToElement])
  const before = useRef(params)
  useEffect(() => {
    const { sidebar, video } = before.current
    before.current = params
    // What opens and closes above leaves the reader where they are.
    if (sidebar === params.sidebar && video === params.video) scrollToCurrentAnchor()
  }, [params, scrollToCurrentAnchor])

  return {
    scrollModalToAnchor: (anchor: string) => setParams({ anchor }),
    scrollToCurrentAnchor,
    scrollToElement,
    currentAnchor,
  }
}
