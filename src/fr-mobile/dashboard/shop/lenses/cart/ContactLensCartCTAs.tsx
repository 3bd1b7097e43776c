import type { ContactLensCart } from '@/api-sdk/fr/contactLensCart'
import { ServiceButton, VStack } from '@/design-system'
import { useRedirectToShop } from '../../../../shopping/useRedirectToShop'
import { useT } from '../../../../typed'
import { suggestionsFor } from './suggestions'

/** Leads to what the cart still lacks. */
export function ContactLensCartCTAs({ cart }: { cart: ContactLensCart }) {
  const t = useT()
  const redirectToShop = useRedirectToShop()
  const { missingEyes, lensType, needsSolution } = suggestionsFor(cart)
  const [eye, otherEye] = missingEyes
  if (!eye && !needsSolution) return null
  const open = (storeFeature: string) => () => redirectToShop({ storeType: 'contactLenses', storeFeature })
  return (
    <VStack gap="$px8">
      {eye && (
        <ServiceButton
          emoji="👁️"
          title={t(
            otherEye ? 'contactLens:cart.addLensesForBothEyes' : 'contactLens:cart.addLensesForOtherEye',
          )}
          subtitle={t(
            otherEye
              ? 'contactLens:cart.selectLenses'
              : eye === 'right'
                ? 'contactLens:cart.selectLensesForRightEye'
                : 'contactLens:cart.selectLensesForLeftEye',
          )}
          onPress={open(lensType)}
        />
      )}
      {needsSolution && (
        <ServiceButton
          emoji="💧"
          title={t('contactLens:cart.addSolution')}
          subtitle={t('contactLens:cart.selectSolution')}
          onPress={open('solution')}
        />
      )}
    </VStack>
  )
}
