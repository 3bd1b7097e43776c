import type { FrScreen } from '../../../../../typed'
import { ServiceDisruptionAlert } from '../../../optics/delivery/ServiceDisruptionAlert'
import { useGlassesCheckout } from '../context'
import { EyewearCheckoutSummary } from '../EyewearCheckoutSummary'
import { afterBlueFilter } from '../steps'
import { OptionStep } from './OptionStep'

export default function BlueFilterOptionScreen({ navigation }: FrScreen<'EyewearCheckoutBlueFilterOption'>) {
  const { checkout, updateCheckout } = useGlassesCheckout()
  return (
    <OptionStep
      option="blueFilterOption"
      buttonName="eyewear_add_blue_light_filter"
      onProcess={(blueFilterSelected) => {
        updateCheckout({ blueFilterSelected })
        navigation.navigate(afterBlueFilter(checkout.frame))
      }}
    >
      <ServiceDisruptionAlert service="eyewear" />
      <EyewearCheckoutSummary showOptions={false} showPrescription={false} showAddress={false} />
    </OptionStep>
  )
}
