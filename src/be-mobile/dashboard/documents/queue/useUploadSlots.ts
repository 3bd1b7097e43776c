import { useState } from 'react'
import { useApiSdk } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { useT } from '../../../typed'
import { useUploadUserDocument } from './useUploadUserDocument'

export interface UploadSlot {
  file: LocalFile
  status: 'picked' | 'uploading' | 'done' | 'error'
  progress?: number
  /** Once the server has the file, no later try sends it again. */
  documentId?: number
}

/** The papers of a form that names them by their ids, one for each document type, sent in the order of `types`. */
export function useUploadSlots<Type extends string>(types: readonly Type[], beneficiaryId?: number | null) {
  const t = useT()
  const { rawApi } = useApiSdk()
  const uploadUserDocument = useUploadUserDocument()
  const [slots, setSlots] = useState<Partial<Record<Type, UploadSlot>>>({})
  const setSlot = (type: Type, slot: UploadSlot) => setSlots((all) => ({ ...all, [type]: slot }))

  function setUploadStatuses() {
    for (const type of types) {
      const slot = slots[type]
      if (slot && !slot.documentId) setSlot(type, { file: slot.file, status: 'uploading', progress: 0 })
    }
  }

  async function upload(type: Type, file: LocalFile) {
    const document = await uploadUserDocument({
      ...file,
      beneficiaryId,
      documentType: type,
      submitClaim: false,
      onUploadProgress: (progress) => setSlot(type, { file, status: 'uploading', progress }),
    })
    setSlot(type, { file, status: document ? 'done' : 'error', documentId: document?.id })
    return document?.id
  }

  /** One after another, and a failure doesn't stop the rest. Rejects unless every paper has arrived. */
  async function uploadAll() {
    setUploadStatuses()
    const ids: Partial<Record<Type, number>> = {}
    for (const type of types) {
      const slot = slots[type]
      if (slot) ids[type] = slot.documentId ?? (await upload(type, slot.file))
    }
    if (!Object.values(ids).every(Boolean)) throw new Error('A paper was not uploaded')
    return ids
  }

  /** Uploads what is still missing, then makes the request. A failure of either is told, and rejects. */
  async function sendWith(request: (ids: Partial<Record<Type, number>>) => Promise<unknown>) {
    const hasSessionEnded = rawApi.authHelpers.watchSession()
    try {
      await request(await uploadAll())
    } catch (error) {
      if (!hasSessionEnded())
        showToast({ variant: 'negative', message: t('app:errorGeneric'), duration: 3000 })
      throw error
    }
  }

  return {
    slots,
    hasFile: types.some((type) => slots[type]),
    /** The new file replaces the old one, also when that has been uploaded. */
    pick: (type: Type, file: LocalFile) => setSlot(type, { file, status: 'picked' }),
    sendWith,
  }
}
