import { useWindowDimensions } from 'react-native'
import { Button, screenHorizontalPadding, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'
import { PhoneUpright } from './PhoneUpright'

export default function PhoneUprightScreen() {
  const t = useT()
  const { goOn } = useAcuityContext()
  const { width } = useWindowDimensions()
  return (
    <StepPage
      title={t('eyecare:setupPhoneVertical.title')}
      rightItem={<HelpButton />}
      footer={
        <Button size="lg" onPress={() => goOn('AcuitySetupPhoneVertical')}>
          {t('eyecare:setupPhoneVertical.continue')}
        </Button>
      }
    >
      <Text color="grey800" sx={{ marginBottom: '$px8' }}>
        {t('eyecare:setupPhoneVertical.description')}
      </Text>
      <PhoneUpright width={width - 2 * screenHorizontalPadding} />
    </StepPage>
  )
}
