import { useState } from 'react'
import { isRefusal } from '@/api-sdk/core'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { useSettling } from '@/shared/common-mobile/papers/sending/queue/useSettling'
import type { LocalFile } from '@/platform/files'
import { useLatest } from '@/foundation/hooks'
import { toFileUpload, useFileUploads, type BlockedRequest } from './pendingUploads'
import { requestQueue } from './queue'
import { useUploadUserDocument } from './useUploadUserDocument'

export interface UploadSlot {
  file: LocalFile
  status: 'picked' | 'uploading' | 'done' | 'error'
  progress?: number
  /** Once the server has the file, no later try sends it again. */
  documentId?: number
}

/** settled: the request was complete before this press, and took nothing more. */
export type Completion = 'sent' | 'settled'

const SLOT_STATUSES = {
  uploading: 'uploading',
  upload_failed: 'error',
  unconfirmed: 'error',
  in_progress: 'done',
} as const

interface Options<Type extends string> {
  /** One paper of each, sent in this order. */
  types: readonly Type[]
  beneficiaryId: number | null | undefined
  /** The request that they complete. Its papers are found again when the form is left, or the app ended. */
  owner: `${BlockedRequest['kind']} ${number}`
  /** Asks the server. An answer can be lost, and a request must not be completed twice. */
  isCompleted(): Promise<boolean>
}

/** The papers of a form that names them by their ids. */
export function useUploadSlots<Type extends string>(options: Options<Type>) {
  const { types, beneficiaryId, owner, isCompleted } = options
  const uploadUserDocument = useUploadUserDocument()
  const { remove } = useRequests(requestQueue)
  const uploads = useFileUploads()
  const latestUploads = useLatest(uploads)
  const [picked, setPicked] = useState<Partial<Record<Type, LocalFile>>>({})
  const [isInDoubt, setIsInDoubt] = useState(false)
  useSettling(requestQueue, undefined)

  const nameOf = (type: Type) => `${owner} ${type}`
  const pick = (type: Type, file?: LocalFile) => setPicked((all) => ({ ...all, [type]: file }))

  function slotOf(type: Type): UploadSlot | undefined {
    const chosen = picked[type]
    if (chosen) return { file: chosen, status: 'picked' }
    const upload = uploads.find(({ slot }) => slot === nameOf(type))
    if (!upload?.papers[0]) return undefined
    const { status, progress, documentId } = toFileUpload(upload)
    return { file: upload.papers[0], status: SLOT_STATUSES[status], progress, documentId }
  }

  const removeUploads = (isGone: (type: Type) => boolean) =>
    latestUploads.current
      .filter(({ slot }) => types.some((type) => slot === nameOf(type) && isGone(type)))
      .forEach(remove)

  const slots = Object.fromEntries(types.map((type) => [type, slotOf(type)])) as Partial<
    Record<Type, UploadSlot>
  >

  async function upload(type: Type, { fileUri, mimeType }: LocalFile) {
    const document = await uploadUserDocument({
      fileUri,
      mimeType,
      beneficiaryId,
      documentType: type,
      submitClaim: false,
      slot: nameOf(type),
      onQueued: () => pick(type, undefined),
    })
    return document?.id
  }

  /** One after another, and a failure doesn't stop the rest. Rejects unless every paper has arrived. */
  async function uploadAll() {
    const ids: Partial<Record<Type, number>> = {}
    for (const type of types) {
      const slot = slots[type]
      if (slot) ids[type] = slot.documentId ?? (await upload(type, slot.file))
    }
    if (!Object.values(ids).every(Boolean)) throw new Error('A paper was not uploaded')
    return ids
  }

  /** An answer may have been lost. A refusal says that this request hasn't completed anything. */
  async function checkAfter(failure: unknown): Promise<Completion> {
    setIsInDoubt(!isRefusal(failure))
    if (!(await isCompleted().catch(() => false))) throw failure
    return isRefusal(failure) ? 'settled' : 'sent'
  }

  /** Uploads what is still missing, then makes the request. Rejects when either fails. */
  async function sendWith(
    request: (ids: Partial<Record<Type, number>>) => Promise<unknown>,
  ): Promise<Completion> {
    const ids = await uploadAll()
    // By a try whose answer was lost, or by the insurer.
    const isSettled = isInDoubt && (await isCompleted())
    const completion = isSettled ? 'settled' : await request(ids).then(() => 'sent' as const, checkAfter)
    removeUploads(() => true)
    return completion
  }

  return {
    slots,
    hasFile: types.some((type) => slots[type]),
    /** One that was started before the form was left may still run. */
    isUploading: types.some((type) => slots[type]?.status === 'uploading'),
    /** The new file replaces the old one, also when that has been uploaded. */
    pick,
    remove(type: Type) {
      pick(type, undefined)
      removeUploads((one) => one === type)
    },
    sendWith,
  }
}
