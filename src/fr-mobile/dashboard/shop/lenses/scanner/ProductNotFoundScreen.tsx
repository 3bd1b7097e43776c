import { BaseText, BottomSheet, Button, HeadingNext, Plimsy, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../../../typed'

const TEXTS = 'contactLens:barcodeScanner.notFound'

/** For a box whose lenses the store doesn't have. */
export default function ProductNotFoundScreen({ navigation }: FrScreen<'ContactLensProductNotFoundModal'>) {
  const t = useT()
  const close = useCloseScreen()
  return (
    <BottomSheet.View closeButton="close" onClose={close}>
      <VStack gap="$px16" sx={{ alignItems: 'center', marginBottom: '$px24' }}>
        <Plimsy color="orange" expression="sad" size={128} />
        <VStack gap="$px8">
          <HeadingNext level="h1" size="md" align="center">
            {t(`${TEXTS}.heading`)}
          </HeadingNext>
          <BaseText align="center">{t(`${TEXTS}.message`)}</BaseText>
        </VStack>
      </VStack>
      <BottomSheet.Actions>
        <Button onPress={() => navigation.replace('ContactLensBarcodeScannerModal')}>
          {t(`${TEXTS}.cta.tryAgain`)}
        </Button>
        <Button variant="secondary" onPress={close}>
          {t(`${TEXTS}.cta.manualSearch`)}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
