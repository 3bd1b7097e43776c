import { BaseText, Button, Screen, VStack } from '@/design-system'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { StayHere } from '@/shared/common-mobile/navigation/StayHere'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { isMeantFor } from '../../../../shopping/glasses/wearers'
import { useT, type FrScreen } from '../../../../typed'
import { ServiceDisruptionAlert } from '../../optics/delivery/ServiceDisruptionAlert'
import { useGlassesCheckout } from './context'
import { EyewearCheckoutSummary } from './EyewearCheckoutSummary'
import { usePlaceOrder } from './usePlaceOrder'
import { useWearer } from './useWearer'

const TEXTS = 'eyewear:checkout.confirmation'

/** The last look at an order, which can still be changed. There is nothing to pay. */
export default function ConfirmScreen({ navigation }: FrScreen<'EyewearCheckoutConfirm'>) {
  const t = useT()
  const { wearerId, isSelf } = useWearer()
  const { checkout } = useGlassesCheckout()
  const { frame, beneficiary, grownUpIds, blueFilterSelected, clipOnSelected, pupillaryDistance } = checkout
  const isGrownUp = !beneficiary || isMeantFor({ forKid: false }, beneficiary, grownUpIds)
  const { placeOrder, isOrdering } = usePlaceOrder(({ id: orderId }, isOutdated) => {
    // Nothing that led to the order is to be seen again.
    navigation.navigate('Dashboard')
    if (isOutdated) navigation.navigate('EyewearOrder', { orderId })
    else navigation.navigate('EyewearCheckoutSuccess', { orderId, frameCode: frame.code })
  })

  function order() {
    const { prescriptionId, address, phone } = checkout
    if (!prescriptionId) return navigation.popTo('EyewearCheckoutPrescription')
    if (!address || !phone) return navigation.popTo('EyewearCheckoutDelivery')
    return placeOrder({
      frameId: frame.id,
      beneficiaryUserId: wearerId,
      blueFilterSelected,
      clipOnSelected,
      prescriptionId,
      pupillaryDistance,
      address,
      contact: { phone },
    })
  }

  const openTerms = () => openAbove(navigation, 'KivoShopHelp', { slug: 'eyewear-legal-info' })
  return (
    <Screen.Container backgroundColor="white">
      {isOrdering && <StayHere />}
      <Screen.Nav
        title={t('kivoShop:checkout.title')}
        alwaysShowTitle
        leftItem={<Screen.BackButton onPress={isOrdering ? () => {} : undefined} />}
      />
      <Screen.ScrollView>
        <Screen.Title
          title={t(`${TEXTS}.title`)}
          subtitle={
            isSelf
              ? t(`${TEXTS}.ownAllowance`)
              : t(`${TEXTS}.allowance`, { firstName: beneficiary?.firstName, count: isGrownUp ? 2 : 1 })
          }
        />
        {/* What is being ordered can't be changed. */}
        <VStack
          gap="$px32"
          sx={{
            paddingHorizontal: '$px16',
            paddingBottom: '$px24',
            pointerEvents: isOrdering ? 'none' : 'auto',
          }}
        >
          <ServiceDisruptionAlert service="eyewear" />
          <EyewearCheckoutSummary />
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <VStack gap="$px12">
          <Button size="lg" progress={isOrdering} onPress={() => void order()}>
            {t(`${TEXTS}.order`)}
          </Button>
          <BaseText size="size14" color="grey700" align="center">
            {t.rich(`${TEXTS}.legalConditions`, { link: <InlineLink size="size14" onPress={openTerms} /> })}
          </BaseText>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
