import { BaseText, Box, Button, Screen, VStack } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'
import { DocumentPreview } from '../../papers/preview/DocumentPreview'

interface Props {
  documentToValidate: LocalFile
  onDocumentValidated(page: LocalFile): void
  /** Opens the picker for one more page. */
  handleDocumentSelection(): void
  onDiscard(): void
}

/** A page that was just picked, before it joins the others. Going back gives up this page alone. */
export function DocumentValidation(props: Props) {
  const { documentToValidate: page, onDocumentValidated, handleDocumentSelection, onDiscard } = props
  const t = useT()
  const { trackEvent } = useTracking()
  usePreventNavigatingBack({ customAndroidHandler: onDiscard })

  function addPage() {
    trackEvent({ name: 'button_clicked', properties: { name: 'document_add_a_page' } })
    onDocumentValidated(page)
    handleDocumentSelection()
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('app:documentValidation.title')}
        alwaysShowTitle
        leftItem={<Screen.BackButton onPress={onDiscard} />}
      />
      <Box sx={{ flex: 1, backgroundColor: 'grey50' }}>
        <DocumentPreview fileUri={page.fileUri} documentType={page.mimeType} />
      </Box>
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px8">
          <BaseText size="size14" color="grey700" align="center">
            {t('app:documentValidation.message')}
          </BaseText>
          <Button size="lg" testID="post_care_validate_document" onPress={() => onDocumentValidated(page)}>
            {t('app:documentValidation.cta.ok')}
          </Button>
          <Button size="sm" variant="secondary" onPress={addPage}>
            {t('app:documentValidation.cta.addPage')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
