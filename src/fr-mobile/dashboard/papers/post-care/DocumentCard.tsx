import type { LocalFile } from '@/platform/files'
import { useT } from '../../../typed'
import { PaperCard } from '../pages/PaperCard'
import { usePostCareActionsV2Context } from './context'
import type { RequestPaper } from './request'

interface Props {
  document: Omit<RequestPaper, 'category'>
  onPages?(pages: LocalFile[]): void
  onRemove?(): void
}

export function DocumentCard({ document, ...changes }: Props) {
  const t = useT()
  const { isSending } = usePostCareActionsV2Context().request
  const { title, pages } = document
  const [{ fileName, mimeType } = {} as LocalFile] = pages
  // We don't count the pages of a PDF that the member picked.
  const isCounted = pages.length > 1 || mimeType !== 'application/pdf'
  const content = isCounted
    ? t('frShared:postCareActionsScreenV2.card.pages', { count: pages.length })
    : fileName

  return (
    <PaperCard
      {...{ title, isSending }}
      paper={document}
      describe={(state) => t(`frShared:postCareActionsScreenV2.card.${state}`, { content })}
      {...changes}
    />
  )
}
