import type PDFDocument from 'pdf-lib/cjs/api/PDFDocument'
import { files } from './files'
import { pictures } from './pictures'

/** In points. A picture's page has the picture's proportions and the long side of A4. */
const LONG_SIDE = 842
/** Small print stays sharp, and twenty photos stay below the size that the server takes. */
const QUALITY = 0.8

export class UnreadablePageError extends Error {
  name = 'UnreadablePageError'

  /** `index` is the file's place in the list that was given, from 0. */
  constructor(
    readonly index: number,
    cause: unknown,
  ) {
    super(`File ${index + 1} could not be read`, { cause })
  }
}

/** By its content: a scanned or picked file may have no name. */
const isPdf = (bytes: Uint8Array) => String.fromCharCode(...bytes.subarray(0, 1024)).includes('%PDF-')

async function addPicture(pdf: PDFDocument, uri: string) {
  // Also for a JPEG: a PDF ignores the note by which a camera says which side is up.
  const picture = await pdf.embedJpg(await pictures.toJpeg(uri, QUALITY))
  const { width, height } = picture.scaleToFit(LONG_SIDE, LONG_SIDE)
  pdf.addPage([width, height]).drawImage(picture, { width, height })
}

async function addPages(pdf: PDFDocument, source: PDFDocument) {
  if (!source.getPageCount()) throw new Error('A PDF without pages')
  for (const page of await pdf.copyPages(source, source.getPageIndices())) pdf.addPage(page)
}

interface Options {
  /** From 0 to 1. */
  onProgress?: (ratio: number) => void
}

/**
 * Makes one PDF of pictures and PDFs, in their order, and gives its bytes.
 * It holds every page or fails with an `UnreadablePageError`, as for a PDF that is broken or locked.
 */
export async function joinPages(uris: readonly string[], { onProgress }: Options = {}) {
  if (!uris.length) throw new Error('No pages to join')
  // Only what joins pages: metro.config.js leaves out the forms and the PNGs that this names.
  const { default: PDFDocument } = await import('pdf-lib/cjs/api/PDFDocument')
  // Without dates the same pages give the same bytes, so the server knows them when they come again.
  const pdf = await PDFDocument.create({ updateMetadata: false })

  for (const [index, uri] of uris.entries()) {
    onProgress?.(index / uris.length)
    await new Promise((resolve) => setTimeout(resolve)) // lets the screen draw
    try {
      const bytes = await files.read(uri)
      if (isPdf(bytes)) await addPages(pdf, await PDFDocument.load(bytes, { throwOnInvalidObject: true }))
      else await addPicture(pdf, uri)
    } catch (cause) {
      throw new UnreadablePageError(index, cause)
    }
  }
  const joined = await pdf.save()
  onProgress?.(1)
  return joined
}
