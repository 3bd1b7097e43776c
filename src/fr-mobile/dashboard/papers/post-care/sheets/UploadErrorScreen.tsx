import { VStack } from '@/design-system'
import { useT, type FrScreen } from '../../../../typed'
import { ContactUsLink } from '../../../help/support-chat/ContactUsLink'
import { usePostCareActionsV2Context } from '../context'
import { DocumentCard } from '../DocumentCard'
import { duplicatesOf, isNotMade } from '../request'
import { StepSheet } from './StepSheet'

export default function UploadErrorScreen({ navigation }: FrScreen<'DocumentsUploadError'>) {
  const t = useT()
  const { request } = usePostCareActionsV2Context()
  const duplicateDocs = duplicatesOf(request)
  const isKnown = isNotMade(request)
  function message() {
    if (isKnown) return t('frShared:customDocumentUpload.known.text')
    return duplicateDocs.length
      ? t('frShared:postCareActionsScreenV2.documentsUploadError.duplicate', { count: duplicateDocs.length })
      : t('frShared:postCareActionsScreenV2.documentsUploadError.text')
  }
  return (
    <StepSheet
      emoji="⚠"
      title={
        isKnown
          ? t('frShared:customDocumentUpload.known.title')
          : t('frShared:postCareActionsScreenV2.documentsUploadError.title')
      }
      message={message()}
      first={{
        label: t('frShared:postCareActionsScreenV2.documentsUploadError.buttons.goBack'),
        onPress: () => navigation.goBack(),
      }}
      second={{
        label: t('frShared:postCareActionsScreenV2.documentsUploadError.buttons.cancel'),
        onPress: () => navigation.replace('CancelRequest'),
      }}
    >
      <VStack gap="$px8">
        {duplicateDocs.map((document) => (
          <DocumentCard key={document.fileUri} document={document} />
        ))}
        {isKnown && <ContactUsLink page="document_details" display="list" />}
      </VStack>
    </StepSheet>
  )
}
