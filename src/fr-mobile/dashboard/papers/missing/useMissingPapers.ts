import { useState } from 'react'
import { useApiSdk, type Id } from '@/api-sdk/core'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { showToast } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useAppSelector, useTypedDispatch } from '../../../store/hooks'
import { useT } from '../../../typed'
import { usePendingUploads } from '../uploads/usePendingUploads'
import { refreshWhenOnFile } from '../uploads/useRetryUpload'
import { useStartUpload, type UploadResult } from '../uploads/useStartUpload'
import { CATEGORIES, type PaperType } from './missingItems'
import { insuranceDocumentUploadRemoveAction } from '../uploads/queue'
import { type FileUpload, isForClaim, stateOf } from '../uploads/fileUploads'

export interface Paper {
  /** None once an attempt of an earlier visit has lost its copy to the server. */
  file?: LocalFile
  state: 'chosen' | 'sending' | 'sent' | 'failed' | 'known'
  /** Its latest attempt, in the list of uploads. */
  entry?: FileUpload
}

/** What this visit knows of a card. */
type Card = Omit<Paper, 'entry'> & { entryId?: string }
type Cards = Partial<Record<PaperType, Card>>

/** As long as it holds the attempt, the list of uploads knows best. */
function toPaper({ file, state, entryId }: Card, uploads: FileUpload[]): Paper {
  const entry = uploads.find(({ id }) => id === entryId)
  if (!entry) return { file, state }
  const latest = stateOf(entry)
  // Its copy is deleted once the server has it.
  return {
    file: file ?? (entry.response ? undefined : entry),
    state: latest === 'checking' ? 'sending' : latest,
    entry,
  }
}

/** An attempt's slot is the claim's id and the card. */
const cardsOf = (attempts: FileUpload[]): Cards =>
  Object.fromEntries(
    attempts.flatMap(({ slot, id }) => {
      const type = slot?.split(' ')[1]
      return type ? [[type, { state: 'failed', entryId: id }]] : []
    }),
  )

/** The files chosen for a claim, and their sending. The cards begin with what an earlier visit didn't get through. */
export function useMissingPapers(careEventId: Id) {
  const t = useT()
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const startUpload = useStartUpload()
  const pending = usePendingUploads()
  const uploads = useAppSelector(({ fileUploads }) => fileUploads)
  const [cards, setCards] = useState(() => cardsOf(pending.filter((one) => isForClaim(one, careEventId))))
  useIsUnfinished(Object.values(cards).some((card) => card?.state === 'chosen'))

  function paperOf(type: PaperType) {
    const card = cards[type]
    return card && toPaper(card, uploads)
  }

  const update = (type: PaperType, change: Partial<Card>) =>
    setCards((all) => ({ ...all, [type]: { ...all[type], ...change } }))

  /** Without a file, the card is emptied. */
  function choose(type: PaperType, file?: LocalFile) {
    // It would otherwise stay among the documents as not sent.
    const entry = paperOf(type)?.entry
    if (entry) void dispatch(insuranceDocumentUploadRemoveAction(entry))
    setCards((all) => ({ ...all, [type]: file && { file, state: 'chosen' } }))
  }

  async function uploadDocument(type: PaperType, { fileUri, fileName, mimeType }: LocalFile) {
    update(type, { state: 'sending' })
    const { error } = await new Promise<UploadResult>((onComplete) => {
      void startUpload({
        override: {
          fileUri,
          fileName,
          mimeType,
          onComplete,
          documentType: InsuranceDocumentTypes.Claim,
          relatedCareEventId: careEventId,
          selectedDocumentCategory: CATEGORIES[type],
          slot: `${careEventId} ${type}`,
          onQueued: ({ id }) => update(type, { entryId: id }),
        },
      })
    })
    refreshWhenOnFile(sdk, error)
    if (isDuplicate(error)) {
      update(type, { state: 'known' })
      const message = t('frShared:missingCareDocumentsUpload.documentError.duplicate')
      showToast({ variant: 'negative', message })
    } else update(type, { state: error ? 'failed' : 'sent' })
    return !error
  }

  /** Sends all at once, except what went through before. Gives true when the server has them all. */
  async function send(types: readonly PaperType[]) {
    const outcomes = types.map((type) => {
      const { state, file } = paperOf(type) ?? {}
      return state === 'sent' || (!!file && uploadDocument(type, file))
    })
    return (await Promise.all(outcomes)).every(Boolean)
  }

  const isSending = Object.values(cards).some(
    (card) => card && (card.state === 'sending' || toPaper(card, uploads).state === 'sending'),
  )
  return { paperOf, isSending, choose, send }
}
