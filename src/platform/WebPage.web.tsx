import type { WebPageProps } from './WebPage'

export function WebPage({ uri, label, onAddress, onFailure }: WebPageProps) {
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
      src={uri}
      title={label}
      onLoad={({ currentTarget }) => read(currentTarget)}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  )
}
