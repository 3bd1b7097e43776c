import type { LocalFile } from '@/platform/files'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { parseFileNameFromUri, parseMimeType } from '@/foundation/files'
import { stripNonAsciiCharacters } from '@/foundation/strings'
import type { FrScreen } from '../../../typed'
import { DocumentPickerActions } from './DocumentPickerActions'
import type { Sources } from './sources'

export default function PrevoyanceDocumentSelectionScreen({
  navigation,
  route: { params },
}: FrScreen<'PrevoyanceDocumentSelection'>) {
  const { trackEvent } = useTracking()

  function add({ fileUri, ...picked }: LocalFile, source: Sources) {
    const fileName = stripNonAsciiCharacters(picked.fileName || parseFileNameFromUri(fileUri))
    const mimeType = picked.mimeType ?? parseMimeType(fileName)
    const selectedDocuments = [{ fileUri, fileName, mimeType }, ...(params.selectedDocuments ?? [])]
    trackEvent({
      name: 'prevoyance_document_selected',
      properties: {
        source,
        documentType: params.documentType,
        selectedDocumentsCount: selectedDocuments.length,
      },
    })
    // Left below the list, this screen would be returned to for the next file, and the list would close.
    navigation.popTo('PrevoyanceDocumentUpload', { ...params, selectedDocuments })
  }

  return (
    <DocumentPickerActions
      onOpenScanner={(scanner) => navigation.navigate('DocumentScannerModal', scanner)}
      onDocumentPicked={add}
      onClose={navigation.goBack}
    />
  )
}
