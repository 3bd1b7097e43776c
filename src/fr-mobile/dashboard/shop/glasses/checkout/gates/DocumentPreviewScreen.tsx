import { Button, Screen, TextButton, VStack } from '@/design-system'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { useT, type FrScreen } from '../../../../../typed'
import { DocumentPreview } from '../../../../papers/preview/DocumentPreview'
import { useGlassesCheckout } from '../context'

/** A proof that was just chosen, or is to be looked at again, before it is sent. */
export default function DocumentPreviewScreen({
  navigation,
  route,
}: FrScreen<'EyewearCheckoutDocumentPreview'>) {
  const t = useT()
  const { updateCheckout } = useGlassesCheckout()
  const { file, isPicked } = route.params
  useIsUnfinished(true)

  const choose = (justification?: typeof file) => () => {
    updateCheckout({ justification })
    navigation.popTo('EyewearCheckoutAniFirstMonth')
  }
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <DocumentPreview fileUri={file.fileUri} documentType={file.mimeType} />
      <Screen.FixedActionArea>
        <VStack gap="$px12" sx={{ alignItems: 'center' }}>
          <Button size="lg" sx={{ width: '100%' }} onPress={choose(file)}>
            {t('eyewear:documentPreview.buttonConfirm')}
          </Button>
          <TextButton size="lg" color={isPicked ? 'negative700' : undefined} onPress={choose()}>
            {t(`eyewear:documentPreview.${isPicked ? 'buttonRemove' : 'buttonCancel'}`)}
          </TextButton>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
