import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import type { LocalFile } from '@/platform/files'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { FrScreen } from '../../../typed'
import { DocumentPickerActions } from './DocumentPickerActions'
import type { Sources } from './sources'
import { useSendAndClose } from './useSendAndClose'

const BUTTON_NAMES: Record<Sources, string> = {
  scan: 'upload_document_scan',
  camera: 'upload_document_camera',
  document: 'upload_document_file',
  picture: 'upload_document_image',
}

export default function UploadDocumentScreen({ navigation, route }: FrScreen<'UploadDocument'>) {
  const params = route.params ?? {}
  const { documentType = InsuranceDocumentTypes.Claim, documentVariant } = params
  const handleUpload = callbacksOf(params.callbacks)?.handleUpload
  const { trackEvent } = useTracking()
  const { send, isSending } = useSendAndClose(params)

  function handOn(file: LocalFile, source: Sources) {
    const { fileUri, fileName, mimeType } = file
    if (handleUpload) handleUpload({ documentType, documentVariant, fileName, fileUri, mimeType }, source)
    else if (params.skipUploadPreview) void send([file])
    else navigation.navigate('UploadPreview', { ...params, fileUri, fileName, mimeType })
  }

  return (
    <DocumentPickerActions
      documentScanEnabled={params.documentScanEnabled}
      cameraFrontEnabled={params.cameraFrontEnabled}
      documentCounts={params.documentCounts}
      documentSource={params.documentSource}
      isBusy={isSending}
      onSourceSelected={(source) =>
        trackEvent({ name: 'button_clicked', properties: { name: BUTTON_NAMES[source] } })
      }
      onOpenScanner={(scanner) => navigation.navigate('DocumentScannerModal', scanner)}
      onDocumentPicked={handOn}
      onClose={navigation.goBack}
    />
  )
}
