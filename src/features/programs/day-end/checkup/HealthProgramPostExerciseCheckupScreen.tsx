import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import type { CheckupQuestion } from '@/api-sdk/content/programJourney'
import { Alert, Box, ButtonNext, Screen, Text, VStack } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { moveFocus } from '@/platform/focus'
import { useAskClinicConsent } from '@/shared/clinic/consent/useAskClinicConsent'
import type { Navigation } from '@/shared/common-mobile/app/feature'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { HealthProgramCoachAvatar } from '../../cards/HealthProgramCoachAvatar'
import { toSpace } from '../../destinations'
import { usePostExerciseEvent } from '../../events/usePostExerciseEvent'
import { HealthProgramScreenContainer } from '../../frame/HealthProgramScreenContainer'
import { useAssignedCoach } from '../../program/useAssignedCoach'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import { Shield } from '../../frame/Shield'
import { useT, type ProgramRoutes, type ProgramScreen } from '../../typed'
import { getEffectivenessLabel, isEffectiveRating } from '../effectiveness'
import { EventScreen, type ProgramEvent } from '../EventScreen'
import { HelpAtOnce } from '../HelpAtOnce'
import { useSendMessageToProgramConversation } from '../useSendMessageToProgramConversation'
import { getCheckupPages, isPageAnswered, writeCheckup, type CheckupAnswers } from './checkup'
import { CheckupQuestionView } from './CheckupQuestionView'

export default function HealthProgramPostExerciseCheckupScreen({
  route,
}: ProgramScreen<'HealthProgramPostExerciseCheckup'>) {
  return (
    <EventScreen {...route.params} kind="HealthProgramPostExerciseCheckupEventRecord">
      {(page) => <Checkup {...page} />}
    </EventScreen>
  )
}

/** The coach's questions, page by page. They are over once the clinic has the answers. */
function Checkup({ program, event, leave }: ProgramEvent<'HealthProgramPostExerciseCheckupEventRecord'>) {
  const t = useT()
  const format = useFormatProgramString(program)
  const navigation = useNavigation<Navigation<ProgramRoutes>>()
  const coach = useAssignedCoach(program)
  const { completeEvent, excuseEvent } = usePostExerciseEvent(program)
  const askConsent = useAskClinicConsent((params) =>
    navigation.navigate('HealthServicesConsentModal', params),
  )
  const sendMessage = useSendMessageToProgramConversation(program)
  const { guard, isSending, isDone } = useSendGuard()
  const [pageIndex, setPageIndex] = useState(0)
  const [answers, setAnswers] = useState<CheckupAnswers>({})
  const [isHeldBack, setIsHeldBack] = useState(false)
  useIsUnfinished(Object.keys(answers).length > 0, { isSending, isDone })

  const pages = getCheckupPages(event.questions)
  const page = pages[pageIndex] ?? []
  const isLast = pageIndex >= pages.length - 1
  const title = format(event.title)
  const isWorse = ({ id }: CheckupQuestion) => !isEffectiveRating(answers[id]?.rating ?? Infinity)

  // One page back, and from the first one out.
  function turnBack() {
    if (isSending) return
    if (pageIndex > 0) setPageIndex(pageIndex - 1)
    else leave()
  }
  usePreventNavigatingBack({ customAndroidHandler: turnBack })

  async function send() {
    setIsHeldBack(false)
    if (!(await askConsent())) {
      excuseEvent(event)
      // Beside the button, since a toast may be telling why the consent wasn't stored.
      setIsHeldBack(true)
      return undefined
    }
    const rate = (rating: number) =>
      t('healthProgram:postExercise.checkup.rating', { rating, label: t(getEffectivenessLabel(rating)) })
    try {
      await sendMessage({ body: writeCheckup(event.questions, answers, { title, format, rate }) })
    } catch (error) {
      excuseEvent(event)
      return tellFailure(error, t('healthProgram:postExercise.checkup.notSent'))
    }
    completeEvent(event)
    // Who feels worse rests first, and the end of the day would offer the next one.
    if (event.questions.some(isWorse)) navigation.navigate(...toSpace(program))
    else leave()
    return DONE
  }

  return (
    <HealthProgramScreenContainer program={program}>
      <Screen.Nav leftItem={<Screen.BackButton onPress={turnBack} />} title={title} />
      <Screen.KeyboardAwareScrollView key={pageIndex}>
        <Screen.Title
          header={
            <Box sx={{ marginBottom: '$px12' }}>
              <HealthProgramCoachAvatar coach={coach} size="size48" />
            </Box>
          }
          title={title}
          subtitle={t('healthProgram:postExercise.checkup.page', {
            page: pageIndex + 1,
            count: pages.length,
          })}
        />
        <Screen.Wrapper>
          {/* The button that had the focus has gone with its page. */}
          <VStack
            ref={pageIndex > 0 ? moveFocus : undefined}
            tabIndex={-1}
            gap="$px32"
            sx={{ outlineWidth: 0 }}
          >
            {page.map((question) => (
              <CheckupQuestionView
                key={question.id}
                program={program}
                question={question}
                answer={answers[question.id]}
                onChange={(answer) => setAnswers((all) => ({ ...all, [question.id]: answer }))}
              />
            ))}
            {page.some(isWorse) && (
              <VStack gap="$px12">
                <Text>{t('healthProgram:postExercise.coach.rest')}</Text>
                <HelpAtOnce program={program} onPress={() => openAbove(navigation, 'EmergencyResources')} />
              </VStack>
            )}
          </VStack>
        </Screen.Wrapper>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea>
        <Shield key={pageIndex}>
          <VStack gap="$px12">
            {isHeldBack && (
              <Alert
                isAnswer
                variant="informative"
                description={t('healthProgram:postExercise.checkup.notSent')}
              />
            )}
            <ButtonNext
              size="lg"
              disabled={!isPageAnswered(page, answers)}
              progress={isSending}
              onPress={() => (isLast ? guard(send) : setPageIndex(pageIndex + 1))}
            >
              {page.at(-1)?.submitCta ||
                t(isLast ? 'healthProgram:postExercise.checkup.send' : 'healthProgram:survey.nextCta')}
            </ButtonNext>
          </VStack>
        </Shield>
      </Screen.FixedActionArea>
    </HealthProgramScreenContainer>
  )
}
