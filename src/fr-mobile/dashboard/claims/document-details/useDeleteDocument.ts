import { useDeleteInsuranceDocumentMutation } from '@/api-sdk/fr/insurance/documents'
import { showToast } from '@/design-system'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { Logger } from '@/foundation/logger'
import type { ServerDocument } from '../../papers/sent/useOpenDocumentDetails'

interface Outcomes {
  /** The name that analytics knows the confirmation by. */
  buttonName?: string
  deletedText: string
  failedText: string
  onDeleted(): void
}

/** Gives what the confirmation sheet is opened with. */
export function useDeleteDocument(
  document: ServerDocument,
  { buttonName = 'delete_document', deletedText, failedText, onDeleted }: Outcomes,
) {
  const { trackEvent } = useTracking()
  const { mutateAsync, isPending } = useDeleteInsuranceDocumentMutation()

  async function deleteDocument() {
    trackEvent({ name: 'button_clicked', properties: { name: buttonName } })
    try {
      await mutateAsync(document.id)
    } catch (error) {
      tellFailure(error, failedText)
      trackEvent({ name: 'toast_viewed', properties: { name: 'delete_document_failed' } })
      return Logger.info('Failed to delete document', { document: document.id, error })
    }
    trackEvent({ name: 'toast_viewed', properties: { name: 'delete_document_succeeded' } })
    showToast({ variant: 'positive', message: deletedText, duration: 3000 })
    onDeleted()
  }

  const confirmation = {
    removalType: 'delete',
    documentType: document.type,
    documentId: document.id,
    documentNumber: document.policyScopedId,
    canDelete: document.canDelete,
    callbacks: keepCallbacks({
      onSuccess: deleteDocument,
      onCancel: () => trackEvent({ name: 'button_clicked', properties: { name: `${buttonName}_cancelled` } }),
    }),
  } as const
  return { confirmation, isDeleting: isPending }
}
