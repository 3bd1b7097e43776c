import { lazy, Suspense } from 'react'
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
  return (
    <Suspense>
      <Pdf
        source={{ uri }}
        style={{ flex: 1, backgroundColor: 'transparent' }}
        trustAllCerts={false}
        fitPolicy={0}
        scale={zoom}
        maxScale={MAX_ZOOM}
        onScaleChanged={(scale) => onZoom(limitZoom(scale))}
        onLoadComplete={onLoad}
        onError={onError}
        onPressLink={links.open}
      />
    </Suspense>
  )
}
