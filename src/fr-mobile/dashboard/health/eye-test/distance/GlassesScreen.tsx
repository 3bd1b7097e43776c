/*
 * Asks the member to put their glasses on, with an animation below the text. The negative margins
 * let the animation reach 16 beyond the text on both sides.
 */
import { Box, Text } from '@/design-system'
import { useT } from '../../../../typed'
import { SetupPage } from '../SetupPage'
import { GlassesOn } from './GlassesOn'

export default function GlassesScreen() {
  const t = useT()
  return (
    <SetupPage
      step="AcuitySetupGlasses"
      title={t('eyecare:setupGlasses.title')}
      buttonLabel={t('eyecare:setupGlasses.continue')}
    >
      <Text color="grey800">{t('eyecare:setupGlasses.description')}</Text>
      <Box sx={{ marginHorizontal: -16, marginTop: '$px16' }}>
        <GlassesOn />
      </Box>
    </SetupPage>
  )
}
