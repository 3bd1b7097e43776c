import { useState, type ReactNode } from 'react'
import { ButtonNext, HeadingNext, Screen, Text, VStack } from '@/design-system'
import { isAppIcon } from '@/shared/common-mobile/app-icon/appIcons'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { HelpAtOnce } from '../day-end/HelpAtOnce'
import { toCoach, toSpace, type ProgramStep } from '../destinations'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useFormatProgramString } from '../program/useFormatProgramString'
import { useProgramConversations } from '../program/useProgramConversations'
import { useProgramPage } from '../program/useProgramWithSlug'
import { Shield } from '../frame/Shield'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { useT, type ProgramScreen } from '../typed'
import { BeforeBar } from './before-and-now/BeforeBar'
import { BEFORE, ComplaintSlider } from './before-and-now/ComplaintSlider'
import { getEffectivenessRatingFromPosition, isWorse } from './before-and-now/effectivenessRating'

type Props = ProgramScreen<'HealthProgramOffBoardingEffectiveness'>

export default function HealthProgramOffBoardingEffectivenessScreen({ navigation, route }: Props) {
  const { program, queries } = useProgramPage(route.params.programSlug)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  return (
    <BeforeAndNow
      program={program}
      onEnd={(step) => navigation.replace(...step)}
      onAskForHelp={(name, params) => openAbove(navigation, name, params)}
    />
  )
}

interface BeforeAndNowProps {
  program: FullHealthProgram
  onEnd(step: ProgramStep): void
  /** Opens a page above this one, which waits for the member. */
  onAskForHelp(page: string, params?: object): void
}

/** How the member feels beside how they felt before the programme. */
function BeforeAndNow({ program, onEnd, onAskForHelp }: BeforeAndNowProps) {
  const t = useT()
  const format = useFormatProgramString(program)
  const { trackProgramEvent } = useProgramTracking(program)
  const [position, setPosition] = useState<number>()
  // Who leaves the slider alone has said nothing.
  const rating = position === undefined ? undefined : getEffectivenessRatingFromPosition(BEFORE, position)
  const coach = useAssignedCoach(program)
  const conversations = useProgramConversations(program).data

  function writeToCoach() {
    const [page, params] = toCoach(program, conversations?.[0]?.id)
    onAskForHelp(page, params)
  }

  const finish = () => {
    if (rating) trackProgramEvent({ name: 'health_program_effectiveness_rated', properties: { rating } })
    onEnd(
      isAppIcon(program.iconCode) ? ['HealthProgramReward', { programSlug: program.slug }] : toSpace(program),
    )
  }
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
            {isWorse(rating) && (
              <VStack gap="$px12">
                <Text>{t('healthProgram:offBoarding.seeDoctor')}</Text>
                {coach && conversations && (
                  <ButtonNext variant="secondary" onPress={writeToCoach}>
                    {t('healthProgram:postExercise.event.write', { coachName: coach.firstName })}
                  </ButtonNext>
                )}
                <HelpAtOnce program={program} onPress={() => onAskForHelp('EmergencyResources')} />
              </VStack>
            )}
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
