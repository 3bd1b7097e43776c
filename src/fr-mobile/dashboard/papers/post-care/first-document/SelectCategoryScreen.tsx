/*
 * Lets the member say what kind of paper the first document is. The choice files its pages in the
 * shared request and leads on to the type of care, while a care sheet leads to a screen of its
 * own. Choosing again replaces the earlier filing, so one can come back here and change one's
 * mind.
 */
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { Box, ListItem, Text } from '@/design-system'
import { useT, type FrScreen } from '../../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { mapDocumentCategoryToTitle } from '../documentRules'
import { withCategory } from '../request'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { afterReading } from '../steps'

/** We often can’t read its handwriting. Sent to us as another paper, it would never reach the health fund. */
const CARE_SHEET = 'feuille_de_soins'

const choices = [
  [DocumentCategory.Invoice, '🧾'],
  [DocumentCategory.Prescription, '📝'],
  [CARE_SHEET, '📋'],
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
  // True when the reading, or the lack of one, leads to this very screen. Whoever comes here
  // although the reading led elsewhere isn't told that it failed.
  const isUnread = afterReading(request.reading) === route.name

  function choose(category: DocumentCategory | typeof CARE_SHEET) {
    // Leaves before `update`: the request keeps whatever it had, and no paper is filed.
    if (category === CARE_SHEET) return navigation.navigate('FeuilleDeSoinsNotNeeded')
    // The name was read in the document, whatever kind it was taken for.
    const insurerName = category === DocumentCategory.MutuelleDecompte ? request.reading?.insurerName : null
    // `insurerName` comes after the spread to win over the one in the request. For any kind but
    // `MutuelleDecompte` it is null, which clears a name kept from an earlier choice.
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
            title={t(`frShared:postCareActionsScreenV2.category.${category}.title`)}
            decorProps={{ type: 'emoji', visual }}
            hideCaret
            onPress={() => choose(category)}
          />
        ))}
      </Box>
      {/* As a claim, it would get no estimate before the care. */}
      <Text color="grey800">
        {t('frShared:postCareActionsScreenV2.selectCategory.quote', {
          quotePage: t('app:quoteDocumentsScreen.title'),
        })}
      </Text>
    </StepPage>
  )
}
