import { VStack } from '@/design-system'
import { useT, type FrScreen } from '../../../../typed'
import { KnownDocumentNotice } from '../../custom-upload/KnownDocumentNotice'
import { usePostCareActionsV2Context } from '../context'
import { DocumentCard } from '../DocumentCard'
import { duplicatesOf, isNotMade } from '../request'
import { useAnswers } from '../useAnswers'
import { StepSheet } from './StepSheet'

export default function UploadErrorScreen({ navigation }: FrScreen<'DocumentsUploadError'>) {
  const t = useT()
  const { request, leave } = usePostCareActionsV2Context()
  const { hub, person } = useAnswers()
  const duplicateDocs = duplicatesOf(request)
  const cards = duplicateDocs.map((document) => <DocumentCard key={document.fileUri} document={document} />)
  const goBack = {
    label: t('frShared:postCareActionsScreenV2.documentsUploadError.buttons.goBack'),
    onPress: () => navigation.goBack(),
  }

  // There is nothing to cancel then, and an earlier request with the same papers mustn't seem to go.
  if (isNotMade(request)) {
    const understood = t('frShared:postCareActionsScreenV2.successfulDocUpload.buttons.understood')
    const documentIds = duplicateDocs.map(({ knownId }) => knownId)
    return (
      <StepSheet
        title={t('app:uploadedDuplicateScreen.title')}
        first={goBack}
        second={{ label: understood, onPress: leave }}
      >
        <VStack gap="$px8">
          {cards}
          <KnownDocumentNotice
            failure={{ title: hub?.title ?? '', documentIds }}
            patientId={person?.insuranceProfileId}
          />
        </VStack>
      </StepSheet>
    )
  }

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
      first={goBack}
      second={{
        label: t('frShared:postCareActionsScreenV2.documentsUploadError.buttons.cancel'),
        onPress: () => navigation.replace('CancelRequest'),
      }}
    >
      <VStack gap="$px8">{cards}</VStack>
    </StepSheet>
  )
}
