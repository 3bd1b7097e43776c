import { Button, Screen, VStack } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { PagesPreview } from '@/shared/common-mobile/papers/looking/PagesPreview'
import { useT } from '../../../typed'

interface Props {
  /** At least one page. */
  previewedDocs: readonly Pick<LocalFile, 'fileUri' | 'mimeType'>[]
  onDocValidated(): void
  onAddPage(): void
  /** Of one page among several. */
  onTakeOut?(fileUri: string): void
  isUploading?: boolean
}

/** The pages of a picked document, one at a time. It fills the screen under the bar. */
export function CustomDocumentPreview({
  previewedDocs,
  onDocValidated,
  onAddPage,
  onTakeOut,
  isUploading = false,
}: Props) {
  const t = useT()
  const last = previewedDocs.length - 1

  return (
    <>
      <PagesPreview pages={previewedDocs} onTakeOut={isUploading ? undefined : onTakeOut} />
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px8">
          <Button size="lg" progress={isUploading} onPress={() => onDocValidated()}>
            {t('frShared:postCareActionsScreenV2.summaryUploadDoc.button.validateDocument')}
          </Button>
          <Button size="lg" variant="secondary" disabled={isUploading} onPress={() => onAddPage()}>
            {t(
              `frShared:postCareActionsScreenV2.summaryUploadDoc.button.${last ? 'addPage' : 'multiPageDoc'}`,
            )}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </>
  )
}
