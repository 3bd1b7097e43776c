import { Box, Button, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'
import { GlassesOn } from './GlassesOn'

export default function GlassesScreen() {
  const t = useT()
  const { goOn } = useAcuityContext()
  return (
    <StepPage
      title={t('eyecare:setupGlasses.title')}
      rightItem={<HelpButton />}
      footer={
        <Button size="lg" onPress={() => goOn('AcuitySetupGlasses')}>
          {t('eyecare:setupGlasses.continue')}
        </Button>
      }
    >
      <Text color="grey800">{t('eyecare:setupGlasses.description')}</Text>
      <Box sx={{ marginHorizontal: -16, marginTop: '$px16' }}>
        <GlassesOn />
      </Box>
    </StepPage>
  )
}
