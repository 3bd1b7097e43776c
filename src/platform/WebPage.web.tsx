import { useEffect, useRef, useState } from 'react'
import type { WebPageProps } from './WebPage'

export function WebPage({ uri, label, mayFilm, message, onMessage, onAddress, onFailure }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const ownOrigin = new URL(uri, location.href).origin
  // Counts the pages that have loaded, since each has to be told.
  const [loads, setLoads] = useState(0)

  useEffect(() => {
    function listen({ source, origin, data }: MessageEvent<unknown>) {
      if (source === null || source !== frame.current?.contentWindow) return
      if (typeof data === 'string') {
        if (origin === ownOrigin) onMessage?.(data)
        return
      }
      const address = data && typeof data === 'object' && 'address' in data ? data.address : undefined
      // A page can't tell an address of another site.
      if (typeof address === 'string' && address.startsWith(`${origin}/`)) onAddress?.(address)
    }
    window.addEventListener('message', listen)
    return () => window.removeEventListener('message', listen)
  }, [ownOrigin, onAddress, onMessage])

  useEffect(() => {
    // The browser drops it when another site has taken the page's place.
    if (loads && message !== undefined) frame.current?.contentWindow?.postMessage(message, ownOrigin)
  }, [loads, message, ownOrigin])

  // A frame has no event for a failure: it loads the browser's error page, which is closed to us like a foreign one.
  function read({ contentDocument, contentWindow }: HTMLIFrameElement) {
    if (!contentDocument || !contentWindow) {
      if (ownOrigin === location.origin) onFailure?.()
      return
    }
    onAddress?.(contentDocument.URL)
    const [load] = contentWindow.performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
    if (load && load.responseStatus >= 400) onFailure?.()
  }

  return (
    <iframe
      ref={frame}
      src={uri}
      title={label}
      // Without it, a page of the app's own site could film unasked.
      allow={mayFilm ? 'camera' : "camera 'none'"}
      onLoad={({ currentTarget }) => {
        setLoads((count) => count + 1)
        read(currentTarget)
      }}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  )
}
