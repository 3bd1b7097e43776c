import { parseMimeType } from '@/foundation/files'
import { newPaper, type Paper } from '../../papers/custom-upload/paper'

const isPicture = ({ fileUri }: { fileUri: string }) =>
  ['image/png', 'image/jpeg'].includes(parseMimeType(fileUri) ?? '')

/** Several pictures are the pages of one quote. Anything else goes file by file: two PDFs may be two offers. */
export function release(papers: readonly Paper[]): readonly Paper[] {
  const pages = papers.flatMap((paper) => paper.pages)
  return papers.length > 1 && pages.every(isPicture) ? [newPaper(pages)] : papers
}
