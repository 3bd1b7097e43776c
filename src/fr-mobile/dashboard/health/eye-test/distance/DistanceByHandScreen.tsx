/*
 * Shows in large words how to get into place, while a spoken guide leads the member there and
 * listens for their answer. The microphone wrapper surrounds the whole step, because the guide
 * records. The written way depends on the setup and shoe size chosen earlier; the guide itself
 * decides when to go on.
 */
import { useIsFocused } from '@react-navigation/native'
import { Box, isSmallScreen, Screen } from '@/design-system'
import { useKeepAwake } from '@/platform/keepAwake'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'
import { LargeWords } from '../interludes/LargeWords'
import { Microphone } from '../recording/Microphone'
import { useAdjustVolume } from '../sounds/useAdjustVolume'
import { countHeelToToeSteps, useShoeSize } from './shoeSize'
import { SpokenGuide } from './SpokenGuide'

const size = isSmallScreen ? 44 : 60

export default function DistanceByHandScreen() {
  return (
    <Microphone>
      <StepBack />
    </Microphone>
  )
}

/** It is read while walking away from it. */
function StepBack() {
  const t = useT()
  const { distanceSetupType } = useAcuityContext()
  const [shoeSize] = useShoeSize()
  // The member doesn't touch the phone while walking, so the screen would otherwise go dark.
  useKeepAwake(true)
  useAdjustVolume(1)
  // Whoever opens the help has come back to the phone: the way back begins anew.
  const isInFront = useIsFocused()

  // Counting steps needs a shoe size; without one, even the heel-to-toe setup falls back to the
  // text in metres.
  const way =
    distanceSetupType === 'heelToToe' && shoeSize
      ? t('eyecare:setupDistanceManual.heelToToe', { steps: countHeelToToeSteps(shoeSize) })
      : t('eyecare:setupDistanceManual.metres')
  // The guide is unmounted while another screen is in front, which drops its progress. Its box
  // keeps a height of 96, so the words above don't jump.
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('eyecare:setupDistanceManual.title')}
        alwaysShowTitle
        leftItem={<Screen.BackButton />}
        rightItem={<HelpButton />}
      />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', gap: 24 }}>
        <LargeWords size={size}>{way}</LargeWords>
        <LargeWords size={size} color="action500">
          {t('eyecare:setupDistanceManual.sayReady')}
        </LargeWords>
      </Screen.ScrollView>
      <Screen.FixedContent>
        <Box sx={{ height: 96, alignItems: 'center', justifyContent: 'center' }}>
          {isInFront && <SpokenGuide />}
        </Box>
      </Screen.FixedContent>
    </Screen.Container>
  )
}
