/*
 * Shows a turning wheel and a thank-you by first name, then leads on by itself after one turn. The
 * screening context has to hold results first: until then a pending page stands here and no timer
 * runs.
 */
import { useEffect } from 'react'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { HeadingNext, MotionView, Screen, Text, VStack, type MotionStyle } from '@/design-system'
import { ComputationWheel } from '@/features/programs/survey/stand-alone/ComputationWheelAnimation'
import { useLatest } from '@/foundation/hooks'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT } from '../../../../typed'
import { useScreening } from '../context'
import { useGoOn } from '../useGoOn'

/**
 * Times both the wheel and the timer, so the page leaves about when the single turn ends.
 */
const TURN_MS = 1000
const turning: MotionStyle = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: TURN_MS,
  animationTimingFunction: 'ease-in-out',
}

/** A moment to breathe between the last question and the results. */
export default function ScoreComputationScreen() {
  const t = useT()
  const { firstName } = useCurrentUser()
  const hasResults = Boolean(useScreening().results)
  // The timer reads the function from a ref when it fires, so a new one from a later render is
  // used without starting the wait again.
  const goOn = useLatest(useGoOn())

  useEffect(() => {
    // Runs again once hasResults turns true, and the wait starts then.
    if (!hasResults) return
    const timer = setTimeout(() => goOn.current(), TURN_MS)
    // Leaving early cancels the timer, which would otherwise navigate from a page that is gone.
    return () => clearTimeout(timer)
  }, [hasResults, goOn])

  if (!hasResults) return <PendingPage queries={[]} mayBeGone />
  return (
    <Screen.Container backgroundColor="white">
      <VStack gap="$px8" sx={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: '$px16' }}>
        <MotionView aria-hidden style={[{ width: 200, height: 200 }, turning]}>
          <ComputationWheel />
        </MotionView>
        <Text color="grey800" textAlign="center">
          {t('app:lifestyleScreeningScoreComputationScreen.thanks', { firstName })}
        </Text>
        <HeadingNext level="h1" size="md" align="center">
          {t('app:lifestyleScreeningScoreComputationScreen.title')}
        </HeadingNext>
      </VStack>
    </Screen.Container>
  )
}
