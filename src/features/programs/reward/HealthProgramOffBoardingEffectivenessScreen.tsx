import { useState, type ReactNode } from 'react'
import { ButtonNext, HeadingNext, Screen, VStack } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { isAppIcon } from '@/shared/common-mobile/app-icon/appIcons'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { toSpace, type ProgramStep } from '../destinations'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useFormatProgramString } from '../program/useFormatProgramString'
import { useProgramPage } from '../program/useProgramWithSlug'
import { Shield } from '../frame/Shield'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { useT, type ProgramScreen } from '../typed'
import { BeforeBar } from './before-and-now/BeforeBar'
import { BEFORE, ComplaintSlider } from './before-and-now/ComplaintSlider'
import { getEffectivenessRatingFromPosition } from './before-and-now/effectivenessRating'

type Props = ProgramScreen<'HealthProgramOffBoardingEffectiveness'>

export default function HealthProgramOffBoardingEffectivenessScreen({ navigation, route }: Props) {
  const { program, queries } = useProgramPage(route.params.programSlug)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  return <BeforeAndNow program={program} onEnd={(step) => navigation.replace(...step)} />
}

interface BeforeAndNowProps {
  program: FullHealthProgram
  onEnd(step: ProgramStep): void
}

/** How the member feels beside how they felt before the programme. */
function BeforeAndNow({ program, onEnd }: BeforeAndNowProps) {
  const t = useT()
  const format = useFormatProgramString(program)
  const { trackProgramEvent } = useProgramTracking(program)
  const { guard } = useSendGuard()
  const [position, setPosition] = useState<number>()

  const finish = () =>
    guard(() => {
      // Who leaves the slider alone has said nothing.
      if (position !== undefined) {
        const rating = getEffectivenessRatingFromPosition(BEFORE, position)
        trackProgramEvent({ name: 'health_program_effectiveness_rated', properties: { rating } })
      }
      onEnd(
        isAppIcon(program.iconCode)
          ? ['HealthProgramReward', { programSlug: program.slug }]
          : toSpace(program),
      )
      return DONE
    })
  // The look back is over, and the reward comes next.
  usePreventNavigatingBack({ customAndroidHandler: finish })

  const { effectivenessBeforeTitle: before, effectivenessNowTitle: now } = program.offBoardingFlow ?? {}
  const question = now ? format(now) : t('healthProgram:offBoarding.now')
  return (
    <HealthProgramScreenContainer program={program}>
      <Screen.Nav />
      <Screen.ScrollView>
        <Screen.Title title={t('healthProgram:offBoarding.effectivenessTitle')} />
        <Screen.Wrapper>
          <VStack gap="$px32">
            <Titled title={before ? format(before) : t('healthProgram:offBoarding.before')}>
              <BeforeBar />
            </Titled>
            <Titled title={question}>
              <ComplaintSlider question={question} position={position} onChange={setPosition} />
            </Titled>
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        <Shield>
          <ButtonNext size="lg" onPress={finish}>
            {t('healthProgram:offBoarding.finish')}
          </ButtonNext>
        </Shield>
      </Screen.FixedActionArea>
    </HealthProgramScreenContainer>
  )
}

const Titled = ({ title, children }: { title: string; children: ReactNode }) => (
  <VStack gap="$px16">
    <HeadingNext level="h2" size="xs">
      {title}
    </HeadingNext>
    {children}
  </VStack>
)
