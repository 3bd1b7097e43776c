import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { Box, ListItem } from '@/design-system'
import { useT, type FrScreen } from '../../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { mapDocumentCategoryToTitle } from '../documentRules'
import { withCategory } from '../request'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { afterReading } from '../steps'

const choices = [
  [DocumentCategory.Invoice, '🧾'],
  [DocumentCategory.Prescription, '📝'],
  [DocumentCategory.SsDecompte, '🪪'],
  [DocumentCategory.MutuelleDecompte, '☂️'],
  [DocumentCategory.Other, '📄'],
] as const

export default function SelectCategoryScreen({
  navigation,
  route,
}: FrScreen<'UploadDocumentSelectCategory'>) {
  const t = useT()
  const { request, update } = usePostCareActionsV2Context()
  const isUnread = afterReading(request.reading) === route.name

  function choose(category: DocumentCategory) {
    // The name was read in the document, whatever kind it was taken for.
    const insurerName = category === DocumentCategory.MutuelleDecompte ? request.reading?.insurerName : null
    update({ ...withCategory(request, category, mapDocumentCategoryToTitle(category, t)), insurerName })
    navigation.navigate('UploadDocumentSelectCareType')
  }

  return (
    <StepPage
      title={t('frShared:postCareActionsScreenV2.selectCategory.title')}
      subtitle={isUnread ? t('frShared:postCareActionsScreenV2.selectCategory.unread') : undefined}
    >
      <Box>
        {choices.map(([category, visual]) => (
          <ListItem
            key={category}
            title={mapDocumentCategoryToTitle(category, t)}
            decorProps={{ type: 'emoji', visual }}
            hideCaret
            onPress={() => choose(category)}
          />
        ))}
      </Box>
    </StepPage>
  )
}
