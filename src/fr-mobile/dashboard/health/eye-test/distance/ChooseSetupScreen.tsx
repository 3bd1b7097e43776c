/*
 * Offers two ways to measure the distance and records the chosen one in the shared test context. A
 * tap stores the setup, reports it to tracking and then goes on to the next step. The screen
 * itself keeps no state, so later steps read the choice from the context.
 */
import { Box, ListItem } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'
import type { DistanceSetup } from '../steps'

/**
 * The first entry of each pair is the stored setup, the tracked content and a part of the
 * translation keys, so a new one needs its own title and subtitle texts. The second is the icon.
 */
const offered = [
  ['heelToToe', 'Foot'],
  ['manual', 'Ruler'],
] as const

/** How to come to stand three metres away from the phone. */
export default function ChooseSetupScreen() {
  const t = useT()
  const { trackEvent } = useTracking()
  const { setDistanceSetupType, setDistanceSetupTutorialSeen, goOn } = useAcuityContext()

  // Going on comes last, after the choice has been stored.
  function choose(setup: DistanceSetup) {
    setDistanceSetupType(setup)
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'acuity_test_choose_distance_setup', content: setup },
    })
    // Its only explanation is the page on the phone, which always shows.
    if (setup === 'manual') setDistanceSetupTutorialSeen(false)
    goOn('AcuityChooseDistanceSetupFlow')
  }

  return (
    <StepPage
      title={t('eyecare:chooseDistanceSetupFlow.title')}
      subtitle={t('eyecare:chooseDistanceSetupFlow.subtitle')}
      rightItem={<HelpButton />}
    >
      <Box>
        {offered.map(([setup, visual]) => (
          <ListItem
            key={setup}
            title={t(`eyecare:chooseDistanceSetupFlow.${setup}.title`)}
            subtitle={t(`eyecare:chooseDistanceSetupFlow.${setup}.subtitle`)}
            decorProps={{ type: 'icon', visual, size: 'size32', variant: 'green-to-blue' }}
            hideCaret
            onPress={() => choose(setup)}
          />
        ))}
      </Box>
    </StepPage>
  )
}
