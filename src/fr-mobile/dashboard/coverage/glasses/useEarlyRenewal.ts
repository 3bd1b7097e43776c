import { useRef, useState } from 'react'
import { DocumentGroupContext } from '@/api-sdk/fr/enums/documents'
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import type { LocalFile } from '@/platform/files'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { useTypedDispatch } from '../../../store/hooks'
import {
  UploadStatus,
  type DocumentsByTitle,
  type LoadedDocument,
} from '../../papers/custom-upload/loadedDocuments'
import { useGroupRequest } from '../../papers/custom-upload/useGroupRequest'
import type { FileUpload } from '../../papers/uploads/fileUploads'
import { insuranceDocumentUploadRemoveAction } from '../../papers/uploads/queue'

const GROUP = { title: 'Renouvellement anticipé', emoji: '👓', context: DocumentGroupContext.GlassesRenewal }

/** The two are compared, and the request holds only one. */
export class LeftOutError extends Error {}

/** The prescriptions of an early renewal, and their sending. */
export function useEarlyRenewal() {
  const dispatch = useTypedDispatch()
  const [documents, setDocuments] = useState<DocumentsByTitle>({})
  const attempts = useRef(new Map<string, FileUpload>())
  const request = useGroupRequest(GROUP, (fileUri, entry) => attempts.current.set(fileUri, entry))
  const { guard, ...state } = useSendGuard()
  useIsUnfinished(Object.keys(documents).length > 0, state)

  function add(title: string, file: LocalFile) {
    const document = {
      ...file,
      title,
      category: DocumentCategory.Prescription,
      uploadStatus: UploadStatus.NotUploaded,
      pages: [{ fileUri: file.fileUri }],
    }
    setDocuments((all) => ({ ...all, [title]: document }))
  }

  function remove({ title, fileUri }: LoadedDocument) {
    // A failed attempt would otherwise stay among the documents as not sent.
    const entry = attempts.current.get(fileUri)
    if (entry) void dispatch(insuranceDocumentUploadRemoveAction(entry))
    setDocuments(({ [title]: _removed, ...others }) => others)
  }

  const send = () =>
    guard(async () => {
      const leftOut = await request.send(Object.values(documents))
      if (leftOut.length) throw new LeftOutError()
      return DONE
    })

  return { documents, statusOf: request.statusOf, add, remove, send, ...state }
}
