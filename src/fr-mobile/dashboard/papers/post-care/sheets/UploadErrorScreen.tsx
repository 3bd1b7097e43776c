import { VStack } from '@/design-system'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useT, type FrScreen } from '../../../../typed'
import { KnownDocumentNotice } from '../../pages/KnownDocumentNotice'
import { usePostCareActionsV2Context } from '../context'
import { DocumentCard } from '../DocumentCard'
import { isNotMade } from '../request'
import { useAnswers } from '../useAnswers'
import { StepSheet } from './StepSheet'

export default function UploadErrorScreen({ navigation }: FrScreen<'DocumentsUploadError'>) {
  const t = useT()
  const { request, leave } = usePostCareActionsV2Context()
  const { hub, person, documents } = useAnswers()
  const duplicateDocs = documents.filter(({ state }) => state === 'known')
  // Each of these has to change before another try can help.
  const cards = documents
    .filter(({ state, refusal }) => state === 'known' || isFileRefused(refusal))
    .map((document) => <DocumentCard key={document.slot} document={document} />)
  const goBack = {
    label: t('frShared:postCareActionsScreenV2.documentsUploadError.buttons.goBack'),
    onPress: () => navigation.goBack(),
  }

  // There is nothing to cancel then, and an earlier request with the same papers mustn't seem to go.
  if (isNotMade(request)) {
    const understood = t('frShared:postCareActionsScreenV2.successfulDocUpload.buttons.understood')
    const documentIds = request.papers.map(({ refusal }) =>
      isDuplicate(refusal) ? refusal.document_id : undefined,
    )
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
