import { Box, Button, ListItem } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'

const preparations = [
  ['1️⃣', 'arrange'],
  ['2️⃣', 'prepare'],
] as const

export default function PrepareScreen() {
  const t = useT()
  const { goOn } = useAcuityContext()
  return (
    <StepPage
      title={t('eyecare:prepareDistanceAutomatic.title')}
      rightItem={<HelpButton />}
      footer={
        <Button size="lg" onPress={() => goOn('AcuityPrepareDistanceAutomatic')}>
          {t('eyecare:prepareDistanceAutomatic.continue')}
        </Button>
      }
    >
      <Box>
        {preparations.map(([visual, key]) => (
          <ListItem
            key={key}
            title={t(`eyecare:prepareDistanceAutomatic.${key}_title`)}
            subtitle={t(`eyecare:prepareDistanceAutomatic.${key}_subtitle`)}
            decorProps={{ type: 'emoji', visual, size: 'size32' }}
          />
        ))}
      </Box>
    </StepPage>
  )
}
