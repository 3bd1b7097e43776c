import { parseMimeType } from '@/foundation/files'
import { newPaper, type Paper } from '../../papers/pages/paper'

const isPicture = ({ fileUri }: { fileUri: string }) =>
  ['image/png', 'image/jpeg'].includes(parseMimeType(fileUri) ?? '')

/** Several pictures are the pages of one quote, also beside a PDF. That goes by itself: two PDFs may be two offers. */
export function release(papers: readonly Paper[]): readonly Paper[] {
  const pictures = papers.filter(({ pages }) => pages.every(isPicture))
  if (pictures.length < 2) return papers
  const others = papers.filter((paper) => !pictures.includes(paper))
  return [newPaper(pictures.flatMap(({ pages }) => pages)), ...others]
}
