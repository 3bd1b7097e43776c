import { Button } from '@/design-system'
import { useT, type FrScreen } from '../../../../typed'
import { HUB_KEY_BY_SUBCATEGORY } from '../../sent/unneededDocuments'
import { usePostCareActionsV2Context } from '../context'
import { DocumentCard } from '../DocumentCard'
import { mapDocumentCategoryToTitle } from '../documentRules'
import { withCategory } from '../request'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { afterConfirmation, isCareSheet } from '../steps'
import { useCareFacts } from '../useCareFacts'
import { useTrackButton } from '../useTrackButton'

export default function ConfirmCategoryScreen({ navigation }: FrScreen<'ConfirmParsedDocumentCategory'>) {
  const t = useT()
  const trackButton = useTrackButton()
  const facts = useCareFacts()
  const { request, update } = usePostCareActionsV2Context()
  const { reading } = request
  if (!reading) return null

  const { category, subcategory, insurerName } = reading
  const kind = isCareSheet(reading) ? 'feuille_de_soins' : category
  const hubKey = HUB_KEY_BY_SUBCATEGORY.get(subcategory)
  const hub = facts.household.length ? facts.hubs.find(({ key }) => key === hubKey) : undefined
  const track = (confirm: string) =>
    trackButton(
      hub ? 'confirm_parsed_document_category_and_subcategory' : 'confirm_parsed_document_category',
      {
        confirm,
        parsed_document_category: category,
      },
    )

  const accept = () => {
    track('yes')
    const next = afterConfirmation(reading, hub, facts)
    const filed = withCategory(request, category, mapDocumentCategoryToTitle(category, t))
    update({ ...filed, insurerName, selectedCareType: hub })
    if (next === 'UploadDocumentSelectCareType') navigation.replace(next)
    else navigation.navigate(next)
  }
  const reject = () => {
    track('no')
    navigation.replace('UploadDocumentSelectCategory')
  }

  return (
    <StepPage
      title={t(`frShared:postCareActionsScreenV2.category.${kind}.question`)}
      subtitle={hub && t('frShared:postCareActionsScreenV2.confirmCategory.care', { care: hub.title })}
      footer={
        <>
          <Button size="lg" progress={Boolean(hubKey) && facts.isLoading} onPress={accept}>
            {t('frShared:postCareActionsScreenV2.confirmCategory.yes')}
          </Button>
          <Button size="lg" variant="secondary" onPress={reject}>
            {t('frShared:postCareActionsScreenV2.confirmCategory.no')}
          </Button>
        </>
      }
    >
      <DocumentCard
        document={{
          slot: request.key,
          pages: request.previewedDocs,
          title: t(`frShared:postCareActionsScreenV2.category.${kind}.title`),
        }}
      />
    </StepPage>
  )
}
