/*
 * Builds a whole setup page from one name, which gives the step, the texts and the picture:
 * `RemoveShoes` becomes `AcuitySetupRemoveShoes`.
 */
import { useWindowDimensions } from 'react-native'
import { screenHorizontalPadding, Text } from '@/design-system'
import { useT } from '../../../../typed'
import { SetupPage } from '../SetupPage'
import { SetupPicture, type Pictured } from './SetupPicture'

export function PicturedStep({ name }: Pictured) {
  const t = useT()
  // The picture fills the window less the padding on both sides: 390 wide with 16 of padding
  // leaves 358.
  const { width } = useWindowDimensions()
  return (
    <SetupPage
      step={`AcuitySetup${name}`}
      title={t(`eyecare:setup${name}.title`)}
      buttonLabel={t(`eyecare:setup${name}.continue`)}
    >
      <Text color="grey800" sx={{ marginBottom: '$px8' }}>
        {t(`eyecare:setup${name}.description`)}
      </Text>
      <SetupPicture name={name} width={width - 2 * screenHorizontalPadding} />
    </SetupPage>
  )
}
