import type { LocalFile } from '@/platform/files'
import { refusalText } from '@/shared/common-mobile/papers/choosing/refusalText'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import { useAppSelector } from '../../../store/hooks'
import { useT } from '../../../typed'
import { latestFrom, pagesOf } from '../uploads/fileUploads'
import { CustomDocumentUpload } from './CustomDocumentUpload'
import { paperState, type Paper, type PaperState } from './paper'

interface Props {
  title: string
  /** What is expected, while the card is empty. */
  subtitle?: string
  paper?: Paper
  /** Its page is sending what it has gathered. */
  isSending?: boolean
  /** In place of the usual words. */
  describe?(state: PaperState): string
  onPages?(pages: LocalFile[]): void
  onRemove?(): void
}

/** A card that tells how its paper stands. What is on its way, or with the server, can't change any more. */
export function PaperCard({ paper, subtitle, isSending, describe, onPages, onRemove, ...card }: Props) {
  const t = useT()
  const uploads = useAppSelector(({ fileUploads }) => fileUploads)
  if (!paper) return <CustomDocumentUpload {...card} {...{ subtitle, onPages }} />

  const present = paperState(paper, uploads)
  const state = isSending && present === 'chosen' ? 'sending' : present
  const mayChange = !isSending && state !== 'sent' && state !== 'sending'
  const entry = latestFrom(paper.slot, uploads)
  const refusal = entry?.error ?? paper.refusal
  const words = describe?.(state) ?? t(`frShared:missingCareDocumentsUpload.paper.${state}`)
  return (
    <CustomDocumentUpload
      {...card}
      state={state}
      subtitle={state === 'failed' && isFileRefused(refusal) ? refusalText(refusal, t) : words}
      pages={paper.isLeftover && entry ? pagesOf(entry) : paper.pages}
      progress={state === 'sending' ? (entry?.progress ?? 0) : undefined}
      // The copies go with their try, so they can't lie among other pages.
      onPages={mayChange && !paper.isLeftover ? onPages : undefined}
      onRemove={mayChange ? onRemove : undefined}
    />
  )
}
