import { isApiError, useApiSdk } from '@/api-sdk/core'
import { useContactLensSearchVariationByEANQuery } from '@/api-sdk/fr/contactLenses'
import { showToast } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../../../typed'
import { toProductNumber } from './productNumber'

type Navigation = FrScreen<'ContactLensBarcodeScannerModal'>['navigation']

/** Opens the lenses with that barcode in place of the scanner. A search that failed leaves it reading. */
export function useBarcodeSearch(navigation: Navigation) {
  const t = useT()
  const sdk = useApiSdk()
  const close = useCloseScreen()
  const { isSending: isSearching, guard } = useSendGuard()

  async function search(code: string) {
    const number = toProductNumber(code)
    if (!number) {
      showToast({ variant: 'informative', message: t('contactLens:barcodeScanner.notANumber') })
      return undefined
    }
    const answer = await useContactLensSearchVariationByEANQuery
      .fetch(sdk, number)
      .catch((error: unknown) => ({ error }))
    // The member may have closed the scanner meanwhile, or a link covers it until they come back.
    if (!navigation.isFocused()) return undefined
    if ('error' in answer) {
      if (isApiError(answer.error) && answer.error.status === 404) {
        navigation.replace('ContactLensProductNotFoundModal')
        return DONE
      }
      showToast({ variant: 'negative', message: t('contactLens:barcodeScanner.failed') })
      return undefined
    }
    const { product, sku: _, ...variation } = answer
    close()
    navigation.navigate('ContactLensProduct', { productId: product.id, variation })
    return DONE
  }
  return { isSearching, find: (code: string) => guard(() => search(code)) }
}
