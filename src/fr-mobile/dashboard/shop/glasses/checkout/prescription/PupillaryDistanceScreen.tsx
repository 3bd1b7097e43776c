import { Button, TextButton } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type FrScreen } from '../../../../../typed'
import { NumberInput } from '../../../optics/prescription/NumberInput'
import { CheckoutValues } from '../CheckoutValues'
import { useGlassesCheckout } from '../context'

const TEXTS = 'eyewear:checkout.pupillaryDistance'
const [SMALLEST, LARGEST] = [40, 75]

/** The middle of each lens must lie before the pupil. A child's opticians ask for what a ruler can tell. */
export default function PupillaryDistanceScreen({
  navigation,
}: FrScreen<'EyewearCheckoutPupillaryDistance'>) {
  const t = useT()
  const { checkout, updateCheckout } = useGlassesCheckout()
  const form = useForm({
    initialValues: { distance: String(checkout.pupillaryDistance ?? '') },
    rules: {
      distance: (typed) =>
        !(Number(typed) >= SMALLEST && Number(typed) <= LARGEST) &&
        t(`${TEXTS}.outOfRange`, { from: SMALLEST, to: LARGEST }),
    },
    onSubmit: ({ distance }) => leadOn(Number(distance)),
  })

  function leadOn(pupillaryDistance?: number) {
    updateCheckout({ pupillaryDistance })
    navigation.navigate('EyewearCheckoutDelivery')
  }
  return (
    <StepPage
      navTitle={t('kivoShop:checkout.title')}
      title={t(`${TEXTS}.title`)}
      subtitle={t(`${TEXTS}.subtitle`)}
      header={<CheckoutValues />}
      footer={
        <>
          <Button size="lg" onPress={form.submit}>
            {t(`${TEXTS}.continue`)}
          </Button>
          <Button size="lg" variant="secondary" onPress={() => leadOn()}>
            {t(`${TEXTS}.unknown`)}
          </Button>
        </>
      }
    >
      <NumberInput
        {...form.text('distance')}
        label={t(`${TEXTS}.label`)}
        formatter={(value) => `${value} mm`}
      />
      <TextButton size="lg" onPress={() => navigation.navigate('EyewearPupillaryDistanceGuide')}>
        {t(`${TEXTS}.guide`)}
      </TextButton>
    </StepPage>
  )
}
