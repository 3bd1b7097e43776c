import { useRef, useState } from 'react'
import { useApiSdk, useCurrentUserId, type Id, type RequestError } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import type { LocalFile } from '@/platform/files'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { toOneFile } from '@/shared/common-mobile/papers/sending/toOneFile'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useTypedDispatch } from '../../../store/hooks'
import { dropGroupIfEmptyAction } from '../../papers/uploads/emptyGroups'
import { selectUpload } from '../../papers/uploads/fileUploads'
import { wasRefused } from '../../papers/sent/documentLists'
import { useUploadDocuments, type Destination } from '../../papers/custom-upload/useUploadDocuments'
import { forgetGroup, groupMadeFor, insuranceDocumentUploadRemoveAction } from '../../papers/uploads/queue'
import { release, without, withReleased, type DocumentPageEntry } from './pages'

/** We have it from elsewhere, so the server refuses it. */
interface LeftOut {
  fileName?: string | null
  page: number
}

/** One quote, from the first try until it is received. */
interface Quote {
  /** Of all tries, also of those from the list of documents. */
  key: string
  groupId?: Id
  isGroupUsed?: boolean
  leftOut: LeftOut[]
}

const newQuote = (): Quote => ({ key: generateStringIdentifier(), leftOut: [] })

export type Outcome =
  { is: 'sent'; leftOut: LeftOut[] } | { is: 'duplicate'; documentId: number; isHeldQuote: boolean }

/** The pages of a quote, and their sending. What has arrived leaves the list, the rest stays for a second try. */
export function useSendQuote() {
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const documents = useVisibleInsuranceDocumentsQuery(useCurrentUserId())
  const [pages, draw] = useState<DocumentPageEntry[]>([])
  const { guard, isSending, failure } = useSendGuard()
  // Apart from the page's state, since a second try may come after the page is gone.
  const sending = useRef({ pages: [] as DocumentPageEntry[], quote: newQuote() }).current

  function setPages(change: (all: DocumentPageEntry[]) => DocumentPageEntry[]) {
    sending.pages = change(sending.pages)
    draw(sending.pages)
  }

  const update = ({ fileUri }: LocalFile, change: Partial<DocumentPageEntry>) =>
    setPages((all) => all.map((page) => (page.fileUri === fileUri ? { ...page, ...change } : page)))
  const { uploadDocument } = useUploadDocuments((fileUri, attempt) => update({ fileUri }, { attempt }))

  /** It would otherwise stay among the documents as not sent. */
  function dropFailedAttempt({ attempt }: DocumentPageEntry) {
    if (attempt) void dispatch(insuranceDocumentUploadRemoveAction(attempt))
  }

  /** Its answer may have been lost, and the document found on the server since. */
  const hasArrived = ({ attempt }: DocumentPageEntry) =>
    !!attempt && dispatch((_, getState) => !!selectUpload(getState(), attempt.id)?.response)

  async function upload(page: DocumentPageEntry, destination: Destination) {
    const paper = { ...page, documentType: InsuranceDocumentTypes.Quote }
    const error = await uploadDocument(paper, destination).then(
      () => null,
      (refusal: { error: RequestError }) => refusal.error,
    )
    if (error && !isDuplicate(error)) update(page, { error })
    else setPages((all) => without(all, [page]))
    return error
  }

  async function describeTwin(documentId: number): Promise<Outcome> {
    const twin = (await documents.refetch()).data?.find(({ id }) => id === documentId)
    // Of one that we have refused, no estimate will come.
    const isHeldQuote = !twin || (twin.type === InsuranceDocumentTypes.Quote && !wasRefused(twin))
    return { is: 'duplicate', documentId, isHeldQuote }
  }

  async function uploadDocuments(): Promise<Outcome> {
    const { quote } = sending
    const arrived = sending.pages.filter(hasArrived)
    quote.isGroupUsed ||= arrived.length > 0
    setPages((all) => without(all, arrived))
    const taken = sending.pages
    const released = await release(taken, toOneFile)
    // A page that has gone into a PDF is no longer sent by itself.
    without(taken, released).forEach(dropFailedAttempt)
    setPages((now) => withReleased(now, taken, released))

    const request = { key: quote.key, title: 'Devis', emoji: '🔎' }
    forgetGroup(request, { ifFailed: true })
    const destination = { request, documentGroupId: quote.groupId }
    const errors = await Promise.all(released.map((page) => upload(page, destination)))
    quote.groupId ??= await groupMadeFor(request)
    quote.isGroupUsed ||= errors.includes(null)
    quote.leftOut.push(
      ...released.flatMap(({ fileName }, index) =>
        isDuplicate(errors[index]) ? { fileName, page: index + 1 } : [],
      ),
    )
    const refusal = errors.find((error) => error && !isDuplicate(error))
    if (refusal) throw refusal
    const duplicate = errors.find(isDuplicate)
    sending.quote = newQuote()
    if (!duplicate || quote.isGroupUsed) return { is: 'sent', leftOut: quote.leftOut }
    if (quote.groupId) void dispatch(dropGroupIfEmptyAction(quote.groupId, createTools(sdk)))
    return describeTwin(duplicate.document_id)
  }

  const send = (tell: (outcome: Outcome) => void) => guard(async () => tell(await uploadDocuments()))

  return {
    pages,
    isSending,
    failure,
    send,
    add: ({ fileUri, fileName, mimeType }: LocalFile) =>
      setPages((all) => [...without(all, [{ fileUri }]), { fileUri, fileName, mimeType, status: 'pending' }]),
    remove(page: DocumentPageEntry) {
      dropFailedAttempt(page)
      setPages((all) => without(all, [page]))
    },
  }
}
