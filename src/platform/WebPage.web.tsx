import { useEffect, useRef } from 'react'
import type { WebPageProps } from './WebPage'

export function WebPage({ uri, label, onAddress, onFailure }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)

  useEffect(() => {
    function listen({ source, origin, data }: MessageEvent) {
      const address: unknown = data?.address
      const isFromPage = source !== null && source === frame.current?.contentWindow
      // A page can't tell an address of another site.
      if (isFromPage && typeof address === 'string' && address.startsWith(`${origin}/`)) onAddress?.(address)
    }
    window.addEventListener('message', listen)
    return () => window.removeEventListener('message', listen)
  }, [onAddress])

  // A frame has no event for a failure: it loads the browser's error page, which is closed to us like a foreign one.
  function read({ contentDocument, contentWindow }: HTMLIFrameElement) {
    if (!contentDocument || !contentWindow) {
      if (new URL(uri).origin === location.origin) onFailure?.()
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
      onLoad={({ currentTarget }) => read(currentTarget)}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  )
}
