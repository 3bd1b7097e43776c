import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { Action, Button } from '@/design-system'
import { useT } from '../../../../typed'

interface Props {
  missing: DocumentCategory[]
  onAdd(category: DocumentCategory): void
}

export function AddDocumentTiles({ missing, onAdd }: Props) {
  const t = useT()
  return (
    <>
      {missing.map((category) => (
        <Action
          key={category}
          variant="dashed"
          title={t(`frShared:postCareActionsScreenV2.category.${category}.add`)}
          subtitle={t('frShared:postCareActionsScreenV2.summaryUploadDoc.needed')}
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
