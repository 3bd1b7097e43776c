/*
 * Walks the member through the entries of `welcomeSteps` without leaving the screen. The outer
 * component waits for a programme that has a post-survey flow, so that `Flow` can use both without
 * further checks. In `Flow`, `index` is the only state: the step it selects decides the message,
 * the buttons and the place that the path behind moves to. The ways out are skipping to the
 * programme's space, opening the first day, or going back from the first step.
 */
import { useState } from 'react'
import { View } from 'react-native'
import type { PostSurveyFlow } from '@/api-sdk/content/programJourney'
import { ButtonNext, Screen, VStack } from '@/design-system'
import { moveFocus } from '@/platform/focus'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { HealthProgramActiveTaskCard } from '../../cards/HealthProgramActiveTaskCard'
import { PersonalizedText } from '../../cards/PersonalizedText'
import { HealthProgramCoachMessage } from '../../day-end/HealthProgramCoachMessage'
import { toSpace } from '../../destinations'
import { HealthProgramScreenContainer } from '../../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useAssignedCoach } from '../../program/useAssignedCoach'
import { useProgramPage } from '../../program/useProgramWithSlug'
import { toFirstDay } from '../../survey/programSteps'
import { Shield } from '../../frame/Shield'
import { useT, type ProgramScreen } from '../../typed'
import { useCoachPortrait } from './CoachOnPath'
import { PostSurveyPath } from './PostSurveyPath'
import { welcomeSteps } from './welcomeSteps'

type Props = ProgramScreen<'HealthProgramPostSurveyFlow'>

export default function HealthProgramPostSurveyFlowScreen({ navigation, route }: Props) {
  const { program, queries } = useProgramPage(route.params.programSlug)
  // A loaded programme without a post-survey flow ends here too, not only one that is still
  // loading.
  if (!program?.postSurveyFlow) return <PendingPage queries={queries} mayBeGone />
  return <Flow program={program} flow={program.postSurveyFlow} navigation={navigation} />
}

interface FlowProps extends Pick<Props, 'navigation'> {
  program: FullHealthProgram
  flow: PostSurveyFlow
}

/** Leads along the programme's path: what awaits the member, who helps, the reward, and the first day. */
function Flow({ program, flow, navigation }: FlowProps) {
  const t = useT()
  const coach = useAssignedCoach(program)
  const portrait = useCoachPortrait(program)
  // Stays from 0 to 3. The button that adds one isn't drawn at 'Day1', the last step, and `goBack`
  // subtracts only above 0. The `!` on the lookup below relies on both, so a new way to change the
  // index must keep these bounds.
  const [index, setIndex] = useState(0)
  const { step, message } = welcomeSteps[index]!
  // Undefined when the programme has no tasks. The last step then shows its message without a
  // card, and the skip button is what still leads on.
  const [firstDay] = program.tasks

  // From index 2 it goes to 1, and from 0 it leaves the screen. The button in the bar and
  // Android's own back share it, so that both retrace the same steps.
  const goBack = () => (index > 0 ? setIndex(index - 1) : navigation.goBack())
  usePreventNavigatingBack({ customAndroidHandler: goBack })

  const title = <PersonalizedText program={program}>{flow.title}</PersonalizedText>
  // Keys taken from the step make React mount the message and the button's `Shield` anew at each
  // change. The ref on the new message is what passes it to `moveFocus`. At index 0 there is no
  // ref, so neither opening the screen nor returning to the first step moves the focus.
  return (
    <HealthProgramScreenContainer program={program} themeState="summary">
      <PostSurveyPath program={program} step={step} portrait={portrait} />
      <Screen.Nav
        leftItem={<Screen.BackButton onPress={goBack} />}
        rightItem={
          step !== 'Intro' && (
            <Screen.NavButton
              text={t('healthProgram:postSurvey.skip')}
              onPress={() => navigation.navigate(...toSpace(program))}
            />
          )
        }
      />
      <Screen.ScrollView
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'flex-end', paddingBottom: 16 }}
      >
        {step === 'Intro' && (
          <View style={{ marginBottom: 'auto' }}>
            <Screen.Title title={title} />
          </View>
        )}
        <VStack gap="$px16">
          {/* The button that had the focus has gone with its step. */}
          <View key={step} ref={index > 0 ? moveFocus : undefined} tabIndex={-1} style={{ outlineWidth: 0 }}>
            <HealthProgramCoachMessage coach={coach}>
              <PersonalizedText program={program} extraVariables={{ coach_name: portrait?.name }}>
                {flow[message]}
              </PersonalizedText>
            </HealthProgramCoachMessage>
          </View>
          {step === 'Day1' && firstDay && (
            <Screen.Wrapper>
              <Shield>
                <HealthProgramActiveTaskCard
                  variant="large"
                  program={program}
                  task={firstDay}
                  ctaCopy={t('healthProgram:postSurvey.start')}
                  onPress={() => navigation.dispatch(toFirstDay(program))}
                />
              </Shield>
            </Screen.Wrapper>
          )}
        </VStack>
      </Screen.ScrollView>
      {step !== 'Day1' && (
        <Screen.FixedActionArea noShadow backgroundColor="transparent">
          <Shield key={step}>
            <ButtonNext size="lg" onPress={() => setIndex(index + 1)}>
              {t('healthProgram:postSurvey.goOn')}
            </ButtonNext>
          </Shield>
        </Screen.FixedActionArea>
      )}
    </HealthProgramScreenContainer>
  )
}
