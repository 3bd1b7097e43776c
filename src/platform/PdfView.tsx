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
  // Handed back in the middle of a pinch, the scale that the kit has told would be an old one. The kit leaves its scale alone when it
  // gets 0: see scripts/mend-packages.mjs.
  const [pinched, setPinched] = useState(0)
  if (pinched && pinched !== zoom) setPinched(0)

  function report(scale: number) {
    setPinched(limitZoom(scale))
    onZoom(limitZoom(scale))
  }
  return (
    <Suspense>
      <Pdf
        source={{ uri }}
        style={{ flex: 1, backgroundColor: 'transparent' }}
        trustAllCerts={false}
        fitPolicy={0}
        scale={pinched ? 0 : zoom}
        maxScale={MAX_ZOOM}
        onScaleChanged={report}
        onLoadComplete={onLoad}
        onError={onError}
        onPressLink={links.open}
      />
    </Suspense>
  )
}
