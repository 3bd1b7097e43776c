import { useWindowDimensions } from 'react-native'
import { screenHorizontalPadding, Text } from '@/design-system'
import { useT } from '../../../../typed'
import { SetupPage } from '../SetupPage'
import { PhoneUpright } from './PhoneUpright'

export default function PhoneUprightScreen() {
  const t = useT()
  const { width } = useWindowDimensions()
  return (
    <SetupPage
      step="AcuitySetupPhoneVertical"
      title={t('eyecare:setupPhoneVertical.title')}
      buttonLabel={t('eyecare:setupPhoneVertical.continue')}
    >
      <Text color="grey800" sx={{ marginBottom: '$px8' }}>
        {t('eyecare:setupPhoneVertical.description')}
      </Text>
      <PhoneUpright width={width - 2 * screenHorizontalPadding} />
    </SetupPage>
  )
}
