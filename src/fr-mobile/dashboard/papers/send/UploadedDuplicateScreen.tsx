import { useCurrentUserId } from '@/api-sdk/core'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { A, Button, HeadingNext, Plimsy, Screen, Text, TextNext, VStack } from '@/design-system'
import { useT, type FrScreen } from '../../../typed'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'

export default function UploadedDuplicateScreen({ navigation, route }: FrScreen<'UploadedDuplicate'>) {
  const { originalDocumentId, ...purpose } = route.params
  const t = useT()
  const { data: documents } = useVisibleInsuranceDocumentsQuery(useCurrentUserId())
  const insuranceDocument = documents?.find(({ id }) => id === Number(originalDocumentId))

  // Either way this page goes, or it would still be there on the way back.
  const showOriginal =
    insuranceDocument && (() => navigation.replace('InsuranceDocumentPreview', { insuranceDocument }))
  const sendAnother = () => navigation.popTo('UploadDocument', { showDocumentTypeChooser: true, ...purpose })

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
                    link: <A onPress={showOriginal} />,
                  })
                : t('app:uploadedDuplicateScreen.body.paragraph.default')}
            </Text>
            <Button size="lg" sx={{ marginTop: '$px16' }} onPress={sendAnother}>
              {t('app:uploadedDuplicateScreen.cta')}
            </Button>
            <ContactUsLink page="document_details" display="list" document={insuranceDocument} />
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
