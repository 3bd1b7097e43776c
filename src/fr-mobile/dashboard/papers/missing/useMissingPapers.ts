import { useState } from 'react'
import { useApiSdk, type Id } from '@/api-sdk/core'
import type { MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { useCareEventPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { showToast } from '@/design-system'
import type { PickedFile } from '@/shared/common-mobile/uploads/copies'
import { isDuplicate } from '@/shared/common-mobile/uploads/duplicate'
import { useTypedDispatch } from '../../../store/hooks'
import { useT } from '../../../typed'
import type { FileUpload } from '../uploads/fileUploads'
import { insuranceDocumentUploadRemoveAction, refreshWhenOnFile } from '../uploads/useRetryUpload'
import { useStartUpload, type UploadResult } from '../uploads/useStartUpload'

export interface Paper {
  file: PickedFile
  state: 'chosen' | 'sending' | 'sent' | 'failed' | 'duplicate'
  /** Its latest attempt, in the list of uploads. */
  entry?: FileUpload
}

/** The files chosen for a claim, and their sending. */
export function useMissingPapers(careEventId: Id) {
  const t = useT()
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const startUpload = useStartUpload()
  const { refetch } = useCareEventPublicQuery(careEventId)
  const [papers, setPapers] = useState<Partial<Record<MissingInfo, Paper>>>({})

  const update = (type: MissingInfo, change: Partial<Paper>) =>
    setPapers((all) => ({ ...all, [type]: { ...all[type], ...change } }))

  /** A failed attempt would otherwise stay among the documents as not sent. */
  function dropFailedAttempt(paper: Paper | undefined) {
    if (paper?.state === 'failed' && paper.entry)
      void dispatch(insuranceDocumentUploadRemoveAction(paper.entry))
  }

  /** Without a file, the card is emptied. */
  function choose(type: MissingInfo, file?: PickedFile) {
    dropFailedAttempt(papers[type])
    setPapers((all) => ({ ...all, [type]: file && { file, state: 'chosen' } }))
  }

  async function stateAfter(paper: Paper, { error }: UploadResult): Promise<Paper['state']> {
    if (!error) return 'sent'
    if (!isDuplicate(error)) return 'failed'
    if (paper.state !== 'failed') return 'duplicate'
    // The attempt before may have arrived although its answer didn't.
    const { data } = await refetch()
    return data?.relatedInsuranceDocumentIds.includes(error.document_id) ? 'sent' : 'duplicate'
  }

  async function uploadDocument(type: MissingInfo, paper: Paper) {
    update(type, { state: 'sending' })
    const result = await new Promise<UploadResult>((onComplete) => {
      void startUpload({
        override: {
          ...paper.file,
          documentType: InsuranceDocumentTypes.Claim,
          relatedCareEventId: careEventId,
          onComplete,
          onQueued(entry) {
            update(type, { entry })
            dropFailedAttempt(paper)
          },
        },
      })
    })
    refreshWhenOnFile(sdk, result.error)
    const state = await stateAfter(paper, result)
    update(type, { state })
    if (state === 'duplicate')
      showToast({
        variant: 'negative',
        message: t('frShared:missingCareDocumentsUpload.documentError.duplicate'),
      })
    return state === 'sent'
  }

  /** Sends all at once, except what went through before. Gives true when the server has them all. */
  async function send(types: readonly MissingInfo[]) {
    const outcomes = types.map((type) => {
      const paper = papers[type]
      return !!paper && (paper.state === 'sent' || uploadDocument(type, paper))
    })
    return (await Promise.all(outcomes)).every(Boolean)
  }

  return {
    papers,
    isSending: Object.values(papers).some((paper) => paper?.state === 'sending'),
    choose,
    send,
  }
}
