// What a member has chosen to send. It stays with its page; how its sending stands, the list of uploads alone tells.
import type { RequestError } from '@/api-sdk/core'
import type { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { generateStringIdentifier } from '@/foundation/identifiers'
import type { LocalFile } from '@/platform/files'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { latestFrom, stateOf, type FileUpload } from '../uploads/fileUploads'

/** Photos and PDFs that belong together. They are sent as one file. */
export interface Paper {
  /** Its place among the uploads, which each try takes anew. Other pages make another paper. */
  slot: string
  category?: DocumentCategory
  /** At least one. */
  pages: readonly LocalFile[]
  /** By an earlier visit: its one page is the copy among the uploads, which each try makes anew. */
  isLeftover?: boolean
  /** The one file, where it was needed before the sending. */
  file?: LocalFile
  /** Why the last try has left nothing among the uploads: we have the paper from elsewhere, or can't take its file. */
  refusal?: RequestError
}

export type PaperState = 'chosen' | 'sending' | 'sent' | 'failed' | 'known'

export const newPaper = (pages: readonly LocalFile[], category?: DocumentCategory): Paper => ({
  slot: generateStringIdentifier(),
  category,
  pages,
})

export function paperState({ slot, refusal }: Paper, uploads: readonly FileUpload[]): PaperState {
  const entry = latestFrom(slot, uploads)
  if (entry) {
    const state = stateOf(entry)
    if (state === 'refused') return 'failed'
    return state === 'checking' ? 'sending' : state
  }
  if (!refusal) return 'chosen'
  return isDuplicate(refusal) ? 'known' : 'failed'
}

/** Of the papers that are neither with the server nor among the uploads: who leaves their page, loses them. */
export const countPagesOnlyHere = (papers: readonly Paper[], uploads: readonly FileUpload[]) =>
  papers
    .filter((paper) => !latestFrom(paper.slot, uploads) && paperState(paper, uploads) !== 'known')
    .flatMap(({ pages }) => pages).length

/** After a try: why each of these wasn't taken. Whatever wasn't tried has no refusal any more. */
export const withRefusals = <One extends Paper>(
  papers: readonly One[],
  tried: readonly Paper[] = [],
  refusals: readonly (RequestError | undefined)[] = [],
): One[] =>
  papers.map((paper) => ({
    ...paper,
    refusal: refusals[tried.findIndex(({ slot }) => slot === paper.slot)],
  }))
