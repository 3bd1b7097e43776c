import { useCurrentUserId } from '@/api-sdk/core'
import { FileUploadCategory, InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { A, Button, HeadingNext, Plimsy, Screen, Text, TextNext, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useOpen, useT, type FrScreen } from '../../../typed'

export default function UploadedDuplicateScreen({ navigation, route }: FrScreen<'UploadedDuplicate'>) {
  const {
    originalDocumentId,
    documentType = InsuranceDocumentTypes.Claim,
    showDocumentTypeChooser = true,
    uploadCategory = FileUploadCategory.insuranceDocument,
  } = route.params
  const t = useT()
  const open = useOpen()
  const close = useCloseScreen()
  const { data: documents } = useVisibleInsuranceDocumentsQuery(useCurrentUserId())
  const insuranceDocument = documents?.find(({ id }) => id === Number(originalDocumentId))
  const showOriginal = insuranceDocument && open('InsuranceDocumentPreview', { insuranceDocument })

  // Another duplicate opens this screen again, as it does for every upload without a handler of its own.
  const sendAnother = () =>
    close() &&
    navigation.navigate('UploadDocument', { uploadCategory, documentType, showDocumentTypeChooser })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t('app:uploadedDuplicateScreen.title')}
        leftItem={<Screen.BackButton visual="Close" />}
      />
      <Screen.ScrollView>
        <Screen.Wrapper>
          <Plimsy size={160} sx={{ alignSelf: 'center', marginTop: '$px32', marginBottom: '$px40' }} />
          <VStack gap="$px8">
            <HeadingNext level="h2" size="md">
              {t.rich('app:uploadedDuplicateScreen.header', { negative: <TextNext color="negative700" /> })}
            </HeadingNext>
            <Text color="grey700">
              {showOriginal
                ? t.rich('app:uploadedDuplicateScreen.body.paragraph.withDoc', {
                    link: <A onPress={() => close() && showOriginal()} />,
                  })
                : t('app:uploadedDuplicateScreen.body.paragraph.default')}
            </Text>
            <Button size="lg" sx={{ marginTop: '$px16' }} onPress={sendAnother}>
              {t('app:uploadedDuplicateScreen.cta')}
            </Button>
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
