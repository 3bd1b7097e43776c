import type { PDFPageProxy } from 'pdfjs-dist'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { PdfViewProps } from './PdfView'
import { ZoomView } from './ZoomView'

const MARGIN = 12
/** Safari draws nothing on a canvas of more than 16 million pixels. */
const MAX_PIXELS = 12_000_000

async function openPdf(url: string) {
  // With the worker's code in the page, no worker is started and no file of its own has to be served.
  // The bytes are fetched at once: the file may have been sent and discarded by the time the reader arrives.
  const [data, { getDocument }] = await Promise.all([
    fetch(url).then((response) => response.arrayBuffer()),
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    import('pdfjs-dist/legacy/build/pdf.worker.mjs'),
  ])
  return getDocument({ data, isEvalSupported: false, verbosity: 0 })
}

// Many browsers of phones have no viewer of their own, so the pages are drawn here.
export function PdfView({ uri, onLoad, onError, ...zoomable }: PdfViewProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([])
  const loaded = useEffectEvent(onLoad)
  const failed = useEffectEvent(onError)

  useEffect(() => {
    let isWanted = true
    const opening = openPdf(uri)
    opening
      .then(({ promise }) => promise)
      .then((pdf) => Promise.all(Array.from({ length: pdf.numPages }, (_, index) => pdf.getPage(index + 1))))
      .then((all) => {
        if (!isWanted) return
        setPages(all)
        loaded()
      })
      .catch(() => isWanted && failed())
    return () => {
      isWanted = false
      // Destroyed while it still opens the file, the reader throws an error that nobody can catch.
      opening.then((task) => task.promise.finally(() => task.destroy())).catch(() => {})
    }
  }, [uri])

  return (
    <ZoomView {...zoomable}>
      {({ width }) => (
        <div style={{ display: 'grid', gap: MARGIN, padding: MARGIN, width: width - 2 * MARGIN }}>
          {pages.map((page) => (
            <Page key={page.pageNumber} page={page} width={width - 2 * MARGIN} onError={onError} />
          ))}
        </div>
      )}
    </ZoomView>
  )
}

/** Holds pixels only while it is in view. Its words lie inside the canvas, for screen readers. */
function Page({ page, width, onError }: { page: PDFPageProxy; width: number; onError(): void }) {
  const canvas = useRef<HTMLCanvasElement>(null)
  const [isInView, setIsInView] = useState(false)
  const [words, setWords] = useState('')
  const failed = useEffectEvent(onError)
  const size = page.getViewport({ scale: 1 })
  // In steps, so that a pinch doesn't draw the page again at every move.
  const pixelsAcross = Math.ceil((width * devicePixelRatio) / 400) * 400
  const scale = Math.min(pixelsAcross / size.width, Math.sqrt(MAX_PIXELS / (size.width * size.height)))

  useEffect(() => {
    const observer = new IntersectionObserver((entries) => setIsInView(!!entries.at(-1)?.isIntersecting))
    if (canvas.current) observer.observe(canvas.current)
    page.getTextContent().then(
      ({ items }) => setWords(items.map((item) => ('str' in item ? item.str : '')).join(' ')),
      () => {},
    )
    return () => observer.disconnect()
  }, [page])

  useEffect(() => {
    const shown = canvas.current
    if (!shown) return
    if (!isInView) return void (shown.width = shown.height = 0)
    const viewport = page.getViewport({ scale })
    const pixels = { width: viewport.width, height: viewport.height }
    // The former drawing stays until the sharper one is ready.
    const draft = Object.assign(document.createElement('canvas'), pixels)
    const canvasContext = draft.getContext('2d')
    if (!canvasContext) return failed()
    const drawing = page.render({ canvasContext, viewport })
    drawing.promise.then(
      () => Object.assign(shown, pixels).getContext('2d')?.drawImage(draft, 0, 0),
      (error: Error) => error.name !== 'RenderingCancelledException' && failed(),
    )
    return () => drawing.cancel()
  }, [page, scale, isInView])

  return (
    <canvas ref={canvas} style={{ width, height: (width * size.height) / size.width, background: 'white' }}>
      {words}
    </canvas>
  )
}
