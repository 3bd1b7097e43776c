import { useTypedDispatch } from '../../../../store/hooks'
import { usePostCareActionsV2Context } from '../context'
import { selectUpload } from '../../uploads/fileUploads'
import { insuranceDocumentUploadRemoveAction } from '../../uploads/queue'

/** Takes these files out of the list of uploads, where the insurance tab would offer to send them again. */
export function useDropUploads() {
  const dispatch = useTypedDispatch()
  const { uploadIds } = usePostCareActionsV2Context().request
  return (fileUris: string[]) =>
    dispatch((_, getState) => {
      for (const fileUri of fileUris) {
        const entry = selectUpload(getState(), uploadIds[fileUri] ?? '')
        if (entry) void dispatch(insuranceDocumentUploadRemoveAction(entry))
      }
    })
}
