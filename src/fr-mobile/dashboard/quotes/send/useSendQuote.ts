import { useRef, useState } from 'react'
import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import {
  useCreateInsuranceDocumentGroupMutation,
  useDeleteInsuranceDocumentGroupMutation,
} from '@/api-sdk/fr/insurance/documentGroups'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { UnreadablePageError } from '@/platform/joinPages'
import type { LocalFile } from '@/platform/files'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { joinIntoPdf } from '@/shared/common-mobile/papers/sending/joinIntoPdf'
import { Logger } from '@/foundation/logger'
import { useTypedDispatch } from '../../../store/hooks'
import { refreshWhenOnFile } from '../../papers/uploads/useRetryUpload'
import { useStartUpload, type UploadResult } from '../../papers/uploads/useStartUpload'
import { release, without, withReleased, type DocumentPageEntry } from './pages'
import { insuranceDocumentUploadRemoveAction } from '../../papers/uploads/queue'

export type Outcome =
  | { is: 'sent' }
  | { is: 'failed' }
  | { is: 'unreadable'; page: number }
  | { is: 'duplicate'; documentId: number; isQuote: boolean }

/** The pages of a quote, and their sending. What has arrived leaves the list, the rest stays for a second try. */
export function useSendQuote() {
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const startUpload = useStartUpload()
  const documents = useVisibleInsuranceDocumentsQuery(useCurrentUserId())
  const { mutateAsync: createGroup } = useCreateInsuranceDocumentGroupMutation()
  const { mutate: deleteGroup } = useDeleteInsuranceDocumentGroupMutation()
  const [pages, setPages] = useState<DocumentPageEntry[]>([])
  const [isSending, setIsSending] = useState(false)
  const sending = useRef<{ isRunning?: boolean; groupId?: number; isGroupUsed?: boolean }>({}).current

  const update = ({ fileUri }: LocalFile, change: Partial<DocumentPageEntry>) =>
    setPages((all) => all.map((page) => (page.fileUri === fileUri ? { ...page, ...change } : page)))

  /** It would otherwise stay among the documents as not sent. */
  function dropFailedAttempt({ attempt }: DocumentPageEntry) {
    if (attempt) void dispatch(insuranceDocumentUploadRemoveAction(attempt))
  }

  async function upload(page: DocumentPageEntry, documentGroupId: number): Promise<Outcome> {
    const { fileUri, fileName, mimeType } = page
    const { error } = await new Promise<UploadResult>((onComplete) => {
      const settings = {
        documentType: InsuranceDocumentTypes.Quote,
        documentGroupId,
        slot: `${documentGroupId} ${fileUri}`,
        showToaster: false,
        onComplete,
      }
      void startUpload({
        override: {
          fileUri,
          fileName,
          mimeType,
          ...settings,
          onQueued: (attempt) => update(page, { attempt }),
        },
      })
    })
    refreshWhenOnFile(sdk, error)
    if (error && !isDuplicate(error)) {
      update(page, { error })
      return { is: 'failed' }
    }
    const outcome = error ? await describeTwin(error.document_id) : ({ is: 'sent' } as const)
    sending.isGroupUsed ||= outcome.is === 'sent'
    setPages((all) => without(all, [page]))
    return outcome
  }

  async function describeTwin(documentId: number): Promise<Outcome> {
    const twin = (await documents.refetch()).data?.find(({ id }) => id === documentId)
    return { is: 'duplicate', documentId, isQuote: !twin || twin.type === InsuranceDocumentTypes.Quote }
  }

  async function uploadDocuments(): Promise<Outcome> {
    const released = await release(pages, joinIntoPdf)
    const groupId = (sending.groupId ??= await createGroup({ title: 'Devis', emoji: '🔎' }))
    // A page that has gone into a PDF is no longer sent by itself.
    without(pages, released).forEach(dropFailedAttempt)
    setPages((now) => withReleased(now, pages, released))

    const outcomes = await Promise.all(released.map((page) => upload(page, groupId)))
    if (outcomes.some(({ is }) => is === 'failed')) return { is: 'failed' }
    const duplicate = outcomes.find(({ is }) => is === 'duplicate')
    if (!duplicate || sending.isGroupUsed) return { is: 'sent' }
    sending.groupId = undefined
    deleteGroup(groupId)
    return duplicate
  }

  /** Never fails. Gives nothing while a sending runs. */
  async function send(): Promise<Outcome | undefined> {
    if (sending.isRunning) return undefined
    sending.isRunning = true
    setIsSending(true)
    try {
      return await uploadDocuments()
    } catch (error) {
      Logger.info('Failed to send a quote', { error })
      return error instanceof UnreadablePageError
        ? { is: 'unreadable', page: error.index + 1 }
        : { is: 'failed' }
    } finally {
      sending.isRunning = false
      setIsSending(false)
    }
  }

  return {
    pages,
    isSending,
    send,
    add: ({ fileUri, fileName, mimeType }: LocalFile) =>
      setPages((all) => [...without(all, [{ fileUri }]), { fileUri, fileName, mimeType, status: 'pending' }]),
    remove(page: DocumentPageEntry) {
      dropFailedAttempt(page)
      setPages((all) => without(all, [page]))
    },
  }
}
