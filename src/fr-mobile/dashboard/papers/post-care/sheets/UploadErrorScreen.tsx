import { VStack } from '@/design-system'
import { useT, type FrScreen } from '../../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { DocumentCard } from '../DocumentCard'
import { documentsOf } from '../request'
import { StepSheet } from './StepSheet'

export default function UploadErrorScreen({ navigation }: FrScreen<'DocumentsUploadError'>) {
  const t = useT()
  const { request } = usePostCareActionsV2Context()
  const duplicateDocs = documentsOf(request).filter(({ fileUri }) => request.duplicateUris.includes(fileUri))
  return (
    <StepSheet
      emoji="⚠"
      title={t('frShared:postCareActionsScreenV2.documentsUploadError.title')}
      message={
        duplicateDocs.length
          ? t('frShared:postCareActionsScreenV2.documentsUploadError.duplicate', {
              count: duplicateDocs.length,
            })
          : t('frShared:postCareActionsScreenV2.documentsUploadError.text')
      }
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
      </VStack>
    </StepSheet>
  )
}
