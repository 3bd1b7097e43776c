import { Button, Screen } from '@/design-system'
import { ScreenShareDocumentButton } from '@/shared/common-mobile/papers/looking/ScreenShareDocumentButton'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { getDocumentDisplayInfo } from '../../papers/sent/documentNames'
import { DocumentPreview } from '../../papers/preview/DocumentPreview'
import { useDeleteDocument } from './useDeleteDocument'

export default function InsuranceDocumentPreviewScreen({
  navigation,
  route,
}: FrScreen<'InsuranceDocumentPreview'>) {
  const t = useT()
  const document = route.params.insuranceDocument
  const title = route.params.title ?? getDocumentDisplayInfo(document, t).documentTitle ?? 'Document'
  const { publicUri, contentType } = document
  const { confirmation, isDeleting } = useDeleteDocument(document, {
    deletedText: t('app:insuranceDocumentPreviewScreen.deleteDocument.toast.success'),
    failedText: t('app:insuranceDocumentPreviewScreen.deleteDocument.toast.failed'),
    onDeleted: useOpen()('InsuranceTab'),
  })
  const handleDelete = () => navigation.navigate('DocumentDeleteConfirmationModal', confirmation)

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={title}
        alwaysShowTitle
        leftItem={<Screen.BackButton />}
        rightItem={<ScreenShareDocumentButton fileUri={publicUri} mimeType={contentType} fileName={title} />}
      />
      <DocumentPreview fileUri={publicUri} documentType={contentType} />
      <Screen.FixedActionArea>
        <ContactUsLink page="document_details" display="list" document={document} />
        <Button variant="danger-secondary" progress={isDeleting} onPress={handleDelete}>
          {t('app:insuranceDocumentDetailsScreen.delete')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
