import { useState } from 'react'
import type { OffBoardingFlow } from '@/api-sdk/content/programJourney'
import { Screen } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useOnceSunk } from '../day-end/sheets/HealthProgramPostExerciseBottomSheet'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramPage } from '../program/useProgramWithSlug'
import type { ProgramScreen } from '../typed'
import { HealthProgramOffBoardingBottomSheet } from './look-back/HealthProgramOffBoardingBottomSheet'
import { OffBoardingRecap } from './look-back/OffBoardingRecap'
import { getRecapView } from './look-back/recapView'

type Props = ProgramScreen<'HealthProgramOffBoarding'>

export default function HealthProgramOffBoardingScreen({ navigation, route }: Props) {
  const { programSlug } = route.params
  const { program, queries } = useProgramPage(programSlug)
  const slides = program?.offBoardingFlow?.slides
  if (!program || !slides?.length) return <PendingPage queries={queries} mayBeGone />
  return (
    <LookBack
      program={program}
      slides={slides}
      onEnd={() => navigation.replace('HealthProgramOffBoardingEffectiveness', { programSlug })}
    />
  )
}

interface LookBackProps {
  program: FullHealthProgram
  slides: OffBoardingFlow['slides']
  onEnd(): void
}

/** Sums up the programme, one figure at a time, and leads on to how the member feels. */
function LookBack({ program, slides, onEnd }: LookBackProps) {
  // It leads on to the reward, one figure after the other.
  usePreventNavigatingBack()
  const [current, setCurrent] = useState(0)
  const [isLeaving, setIsLeaving] = useState(false)
  useOnceSunk(isLeaving, () => {
    setCurrent(current + 1)
    setIsLeaving(false)
  })
  const slide = slides[current]
  return (
    <HealthProgramScreenContainer program={program} themeState="offboarding">
      {!program.theme && <Screen.Gradient variant="pink-to-blue-fullscreen" />}
      <OffBoardingRecap program={program} view={getRecapView(slides, current)} />
      <Screen.ScrollView
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'flex-end', paddingBottom: 16 }}
      >
        {slide && (
          <HealthProgramOffBoardingBottomSheet
            key={current}
            program={program}
            slide={slide}
            isLeaving={isLeaving}
            isNext={current > 0}
            onNext={current < slides.length - 1 ? () => setIsLeaving(true) : onEnd}
          />
        )}
      </Screen.ScrollView>
    </HealthProgramScreenContainer>
  )
}
