import { useWindowDimensions } from 'react-native'
import { screenHorizontalPadding, Text } from '@/design-system'
import { useT } from '../../../../typed'
import { SetupPage } from '../SetupPage'
import { BareFeet } from './BareFeet'

export default function RemoveShoesScreen() {
  const t = useT()
  const { width } = useWindowDimensions()
  return (
    <SetupPage
      step="AcuitySetupRemoveShoes"
      title={t('eyecare:setupRemoveShoes.title')}
      buttonLabel={t('eyecare:setupRemoveShoes.continue')}
    >
      <Text color="grey800" sx={{ marginBottom: '$px8' }}>
        {t('eyecare:setupRemoveShoes.description')}
      </Text>
      <BareFeet width={width - 2 * screenHorizontalPadding} />
    </SetupPage>
  )
}
