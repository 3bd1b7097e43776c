/*
 * Lists two preparations before the set-up by camera. `SetupPage` supplies the frame and the
 * button, which moves the flow on from the step named here.
 */
import { Box, ListItem } from '@/design-system'
import { useT } from '../../../../typed'
import { SetupPage } from '../SetupPage'

/**
 * Each key is the stem of two texts, one ending in `_title` and one in `_subtitle`.
 */
const preparations = [
  ['1️⃣', 'arrange'],
  ['2️⃣', 'prepare'],
] as const

export default function PrepareScreen() {
  const t = useT()
  return (
    <SetupPage
      step="AcuityPrepareDistanceAutomatic"
      title={t('eyecare:prepareDistanceAutomatic.title')}
      buttonLabel={t('eyecare:prepareDistanceAutomatic.continue')}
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
    </SetupPage>
  )
}
