import { DocumentCategory, type CareTypeHub } from '@/api-sdk/fr/insurance/documentRecognition'
import { Action, Button } from '@/design-system'
import { useT } from '../../../../typed'
import { getMissingCategories, isAlwaysRequired, labelToAdd } from '../documentRules'

interface Props {
  hub: CareTypeHub
  documents: { category: DocumentCategory }[]
  onAdd(category: DocumentCategory): void
}

export function AddDocumentTiles({ hub, documents, onAdd }: Props) {
  const t = useT()
  const missing = getMissingCategories(hub, documents)
  return (
    <>
      {missing.map((category) => (
        <Action
          key={category}
          variant="dashed"
          title={labelToAdd(category, t)}
          subtitle={t(
            `frShared:postCareActionsScreenV2.summaryUploadDoc.${isAlwaysRequired(hub, category) ? 'needed' : 'neededForSome'}`,
          )}
          decorProps={{ type: 'icon', visual: 'Plus', size: 'size32', variant: 'action500' }}
          hideCaret
          onPress={() => onAdd(category)}
        />
      ))}
      {!missing.includes(DocumentCategory.Other) && (
        <Button variant="plain" onPress={() => onAdd(DocumentCategory.Other)}>
          {t('frShared:postCareActionsScreenV2.category.other.add')}
        </Button>
      )}
    </>
  )
}
