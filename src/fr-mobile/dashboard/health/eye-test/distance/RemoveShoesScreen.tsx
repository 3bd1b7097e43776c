import { useWindowDimensions } from 'react-native'
import { Button, screenHorizontalPadding, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'
import { BareFeet } from './BareFeet'

export default function RemoveShoesScreen() {
  const t = useT()
  const { goOn } = useAcuityContext()
  const { width } = useWindowDimensions()
  return (
    <StepPage
      title={t('eyecare:setupRemoveShoes.title')}
      rightItem={<HelpButton />}
      footer={
        <Button size="lg" onPress={() => goOn('AcuitySetupRemoveShoes')}>
          {t('eyecare:setupRemoveShoes.continue')}
        </Button>
      }
    >
      <Text color="grey800" sx={{ marginBottom: '$px8' }}>
        {t('eyecare:setupRemoveShoes.description')}
      </Text>
      <BareFeet width={width - 2 * screenHorizontalPadding} />
    </StepPage>
  )
}
