/*
 * Plays a short wait and then shows the scores in two tabs, with a button that leads on. The step
 * goes from 'loading' to 'revealing' by a timer, or straight to 'done' by a press, and the header,
 * the tabs and the button all follow it. Without results a pending page stands here instead.
 */
import { useEffect, useState } from 'react'
import { Box, Button, Screen, TabList, useReducedMotion } from '@/design-system'
import { moveFocus } from '@/platform/focus'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT } from '../../../../typed'
import { useScreening } from '../context'
import type { ScreeningResults } from '../survey/types'
import { useGoOn } from '../useGoOn'
import { COMPUTATION_MS, type ComputationStep } from './computation'
import { HealthTab } from './HealthTab'
import { Revealing } from './Revealing'
import { ScoreHeaderComputing } from './ScoreHeaderComputing'
import { WellbeingTab } from './WellbeingTab'

/** What the answers come to: first worked out for all to see, then told. */
export default function ScoreScreen() {
  const { results } = useScreening()
  if (!results) return <PendingPage queries={[]} mayBeGone />
  // A component of its own, so the timer starts only when there are results.
  return <Scores results={results} />
}

/** A timer leads on, so the scores also come where nothing is drawn for a while. */
function useComputation() {
  // With reduced motion the caller gets 'done' from the first render, whatever the timer does to
  // the step inside.
  const isMotionReduced = useReducedMotion()
  const [step, setStep] = useState<ComputationStep>('loading')
  useEffect(() => {
    // Once a press has set 'done', the cleanup has stopped the timer and none starts again, so the
    // step can't fall back to 'revealing'.
    if (step !== 'loading') return
    const timer = setTimeout(() => setStep('revealing'), COMPUTATION_MS)
    return () => clearTimeout(timer)
  }, [step])
  // No timer sets 'done': without a press the step stays at 'revealing'.
  return { step: isMotionReduced ? 'done' : step, finish: () => setStep('done') } as const
}

function Scores({ results: { score, medicalAppointments } }: { results: ScreeningResults }) {
  const t = useT()
  const goOn = useGoOn()
  // A press on the hidden tabs calls finish and ends the wait, while one on the hidden button goes
  // on at once.
  const { step, finish } = useComputation()
  const [tab, setTab] = useState(0)
  usePreventNavigatingBack()
  const title = t('app:lifestyleScreeningScoreScreen.title')

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} />
      <Screen.ScrollView>
        {step !== 'done' && <ScoreHeaderComputing step={step} />}
        <Revealing step={step} onPressHidden={finish}>
          {/* A screen reader was at the title that has gone. */}
          <Box
            ref={step === 'revealing' ? moveFocus : undefined}
            accessible
            tabIndex={-1}
            sx={{ outlineWidth: 0 }}
          >
            <Screen.Title title={title} />
          </Box>
          <TabList
            items={[
              { title: t('app:lifestyleScreeningScoreScreen.tab.wellBeing') },
              { title: t('app:lifestyleScreeningScoreScreen.tab.health') },
            ]}
            selectedIndex={tab}
            onPress={(index) => {
              setTab(index)
              // A tab opened after this gets 'done', not a 'revealing' left over from the timer.
              finish()
            }}
          />
        </Revealing>
        <Screen.Wrapper>
          {tab === 0 ? (
            <WellbeingTab score={score} step={step} />
          ) : (
            <HealthTab appointments={medicalAppointments} />
          )}
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Revealing step={step} onPressHidden={goOn}>
        <Screen.FixedActionArea>
          <Button size="lg" onPress={goOn}>
            {t('app:lifestyleScreeningScoreScreen.cta')}
          </Button>
        </Screen.FixedActionArea>
      </Revealing>
    </Screen.Container>
  )
}
