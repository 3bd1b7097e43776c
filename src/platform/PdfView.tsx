import { lazy, Suspense, useState } from 'react'
import { links } from './links'
import { limitZoom, MAX_ZOOM, type Zoomable } from './zoom'

const Pdf = lazy(() => import('react-native-pdf'))

export interface PdfViewProps extends Zoomable {
  /** Of a local file, as `files.displayUri` gives it. */
  uri: string
  onLoad(): void
  /** The file is damaged, or locked by a password. */
  onError(): void
}

/** All pages, one below the other. Fills its parent. */
export function PdfView({ uri, zoom, onZoom, onLoad, onError }: PdfViewProps) {
  // The kit opens the paper anew for each scale that it gets, so it must never get back the one that it has just told.
  const [{ told, scale }, setScales] = useState({ told: zoom, scale: zoom })
  // After a pinch, the scale that is asked for may be the last one that was: only another number reaches the kit.
  if (zoom !== told) setScales({ told: zoom, scale: zoom === scale ? zoom + 0.0001 : zoom })

  function report(pinched: number) {
    const limited = limitZoom(pinched)
    setScales({ told: limited, scale })
    onZoom(limited)
  }
  return (
    <Suspense>
      <Pdf
        source={{ uri }}
        style={{ flex: 1, backgroundColor: 'transparent' }}
        trustAllCerts={false}
        fitPolicy={0}
        scale={scale}
        maxScale={MAX_ZOOM}
        onScaleChanged={report}
        onLoadComplete={onLoad}
        onError={onError}
        onPressLink={links.open}
      />
    </Suspense>
  )
}
