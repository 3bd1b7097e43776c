import type { EyewearUserEligibility } from '@/api-sdk/fr/eyewear'
import type { EyewearFrame, EyewearTestimonial } from '@/api-sdk/fr/glasses'
import { shouldDisplayEligibilityBanner } from '../eligibility/shouldDisplayEligibilityBanner'

/** One line of the catalogue. */
export type CatalogSection =
  /** One row of them. */
  | { type: 'frames'; frames: EyewearFrame[] }
  | { type: 'testimonial'; testimonial: EyewearTestimonial }
  | { type: 'eligibility_banner' }
  | { type: 'search_by_size_banner' }

interface Shown {
  frames?: readonly EyewearFrame[]
  minimumRowsPerFrameBatch?: number
  eligibility?: EyewearUserEligibility
  testimonials?: readonly EyewearTestimonial[]
  withEligibility?: boolean
  withSearchBySizeBanner?: boolean
}

/** Blocks of frames, with one thing to read between two of them. What finds no place isn't shown. */
export function getCatalogSections({
  frames = [],
  minimumRowsPerFrameBatch = 4,
  eligibility,
  testimonials = [],
  withEligibility = false,
  withSearchBySizeBanner = false,
}: Shown): CatalogSection[] {
  if (!frames.length) return []
  const toRead: CatalogSection[] = [
    ...(withSearchBySizeBanner ? [{ type: 'search_by_size_banner' } as const] : []),
    ...testimonials.map((testimonial) => ({ type: 'testimonial', testimonial }) as const),
  ]
  const blocks = inBlocks(
    inRows(frames),
    Math.max(minimumRowsPerFrameBatch, Math.floor(frames.length / (2 * (toRead.length + 1)))),
  )
  return [
    ...(withEligibility && shouldDisplayEligibilityBanner(eligibility)
      ? [{ type: 'eligibility_banner' } as const]
      : []),
    ...blocks.flatMap((rows, index) => [
      ...rows.map((row) => ({ type: 'frames', frames: row }) as const),
      ...(index < blocks.length - 1 ? toRead.slice(index, index + 1) : []),
    ]),
  ]
}

export const isPromoted = ({ traits }: EyewearFrame) => traits.includes('promoted')

/** Two by two. A promoted frame has its row to itself, ahead of one that still waits for its partner. */
function inRows(frames: readonly EyewearFrame[]) {
  const rows: EyewearFrame[][] = []
  let waiting: EyewearFrame | undefined
  for (const frame of frames) {
    if (isPromoted(frame)) rows.push([frame])
    else if (waiting) {
      rows.push([waiting, frame])
      waiting = undefined
    } else waiting = frame
  }
  return waiting ? [...rows, [waiting]] : rows
}

/** Less than half a block at the end joins the one before. There a promoted frame counts as two rows. */
function inBlocks(rows: EyewearFrame[][], size: number) {
  const blocks: EyewearFrame[][][] = []
  for (let start = 0; start < rows.length; start += size) blocks.push(rows.slice(start, start + size))
  const [previous, last] = blocks.slice(-2)
  if (!previous || !last) return blocks
  const length = last.length + (last.at(-1)?.some(isPromoted) ? 1 : 0)
  return length < size / 2 ? [...blocks.slice(0, -2), [...previous, ...last]] : blocks
}
