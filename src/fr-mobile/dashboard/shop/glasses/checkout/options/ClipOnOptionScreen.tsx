import { Box } from '@/design-system'
import type { FrScreen } from '../../../../../typed'
import { EyewearFrameThumbnail } from '../../frame/EyewearFrameThumbnail'
import { useGlassesCheckout } from '../context'
import { OptionStep } from './OptionStep'

export default function ClipOnOptionScreen({ navigation }: FrScreen<'EyewearCheckoutClipOnOption'>) {
  const { checkout, updateCheckout } = useGlassesCheckout()
  return (
    <OptionStep
      option="clipOnOption"
      buttonName="eyewear_add_clip_on"
      onProcess={(clipOnSelected) => {
        updateCheckout({ clipOnSelected })
        navigation.navigate('EyewearCheckoutPrescription')
      }}
    >
      <Box sx={{ alignItems: 'center' }}>
        <EyewearFrameThumbnail frame={checkout.frame} clipOn width="40%" />
      </Box>
    </OptionStep>
  )
}
