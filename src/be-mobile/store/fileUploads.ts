import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import type { Id } from '@/api-sdk/core'

/** An upload that was started on this device. It never shares its id with the document that it becomes. */
export interface FileUpload {
  id: string
  /** The person whom the document concerns. */
  userId?: number
  type: string
  uri: string
  mimeType?: string | null
  /** From 0 to 1. */
  progress: number
  /** "uploading", "upload_failed", or the status of the document that the server has made. */
  status: string
  /** When it was last started. */
  createdAt: string
  documentId?: number
}

export type NewUpload = Pick<FileUpload, 'id' | 'userId' | 'type' | 'uri' | 'mimeType'>
type Change<Field extends keyof FileUpload> = PayloadAction<Pick<FileUpload, 'id' | Field>>

export const isPendingUpload = ({ status }: Pick<FileUpload, 'status'>) =>
  status === 'uploading' || status === 'upload_failed'

const justStarted = () => ({ progress: 0, status: 'uploading', createdAt: new Date().toISOString() })

function change(uploads: FileUpload[], changes: Pick<FileUpload, 'id'> & Partial<FileUpload>) {
  const upload = uploads.find(({ id }) => id === changes.id)
  if (upload) Object.assign(upload, changes)
}

export const { actions: fileUploadsActions, reducer: fileUploadsReducer } = createSlice({
  name: 'fileUploads',
  initialState: [] as FileUpload[],
  reducers: {
    startUpload(uploads, { payload }: PayloadAction<NewUpload>) {
      if (uploads.some(({ id }) => id === payload.id))
        throw new Error('Trying to upload a file with the same id as an existing one.')
      uploads.unshift({ ...payload, ...justStarted() })
    },
    retryUpload: (uploads, { payload: id }: PayloadAction<string>) =>
      change(uploads, { id, ...justStarted() }),
    updateUploadProgress: (uploads, { payload }: Change<'progress'>) => change(uploads, payload),
    endUpload: (uploads, { payload }: Change<'status' | 'documentId'>) => change(uploads, payload),
    cancelUpload: (uploads, { payload: id }: PayloadAction<string>) =>
      uploads.filter((upload) => upload.id !== id || !isPendingUpload(upload)),
  },
})

export interface WithFileUploads {
  fileUploads: FileUpload[]
}

export const useFileUploadSelector = (id: Id) =>
  useSelector(({ fileUploads }: WithFileUploads) => fileUploads.find((upload) => upload.id === id))

/** Those that run or have failed, newest first. */
export function usePendingFileUploadsSelector() {
  const uploads = useSelector(({ fileUploads }: WithFileUploads) => fileUploads)
  return useMemo(() => uploads.filter(isPendingUpload), [uploads])
}
