/*
 * Asks the survey's questions one at a time and stores only the answers given so far: their number
 * is the index of the question on show. A choice adds an answer, leads out to a booking or a chat,
 * or, on the last question, hands the full list to useSendSurvey. Once that reports it is done, a
 * bottom sheet tells what comes next, and the app moves to the Health screen when the sheet has
 * slid away.
 */
import { useEffect, useState } from 'react'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { Box, Loader, Screen, SelectOptionItem } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type BeScreen } from '../../../typed'
import { HealthServices } from '../consent/feature'
import { useShowWeValuePrivacyConsentNotice } from '../consent/notices'
import { TOPICS } from '../triage/topics'
import { questionsOf, type Answer, type Choice } from './questions'
import { SurveyFinishedBottomSheet } from './SurveyFinishedBottomSheet'
import { useSendSurvey } from './useSendSurvey'

export default function HealthInterestsSurvey({ navigation, route }: BeScreen<'HealthInterestsSurvey'>) {
  const { healthInterest } = route.params
  const t = useT()
  const [answers, setAnswers] = useState<Answer[]>([])
  // Closing the sheet doesn't undo isDone, so hiding it needs a flag of its own.
  const [isClosed, setIsClosed] = useState(false)
  const { onComplete, isSending, isDone } = useSendSurvey(healthInterest)
  // Whoever declines leaves the survey. From the first answer on, only sending asks, and a no keeps the answers.
  useShowWeValuePrivacyConsentNotice(HealthServices.MedicalChat, !answers.length)

  const questions = questionsOf(healthInterest, t)
  const index = answers.length
  // The index can't run past the end, because the last answer is never added to the state: with 3
  // questions it goes from 0 to 2, and stays 2 after a failed send.
  const { title, choices } = questions[index]!
  const isReadable = useIsReadable(index)
  const isLast = index === questions.length - 1
  const subject = t(`app:clinic.healthInterests.topic.${healthInterest}`)

  // Nothing is saved or sent on this way out.
  function redirectUser(action: Choice['action']) {
    if (action === 'orientationCall')
      return navigation.navigate('BookingEntrypoint', {
        sessionType: TherapistBookingSessionType.Orientation,
      })
    const { specialty, visual } = TOPICS[healthInterest]
    const content = { paragraph: t('app:clinic.survey.medicalConversationCustomIntro.default') }
    navigation.navigate('MedicalConversation', {
      specialty,
      customIntro: { visual, title: subject, content },
    })
  }

  function goNext({ answer, action }: Choice) {
    if (action) return redirectUser(action)
    // The last answer reaches onComplete through this list alone, as the state never gets it.
    const all = [...answers, { question: title, answer }]
    if (isLast) void onComplete(all)
    else setAnswers(all)
  }

  function goBack() {
    // Dropping the last answer is what shows the question before it: 2 answers become 1, so index
    // 2 becomes 1. While sending, the screen has to keep matching what is being sent.
    if (!isSending) setAnswers(answers.slice(0, -1))
  }

  return (
    <StepPage
      key={index}
      title={title}
      navTitle={t('app:clinic.survey.progress', { subject, number: index + 1, total: questions.length })}
      subtitle={isLast ? t('app:clinic.survey.lastQuestion') : undefined}
      leftItem={<Screen.BackButton onPress={index ? goBack : undefined} />}
    >
      {index > 0 && <BackKey onPress={goBack} />}
      <Box sx={{ gap: '$px8' }} style={{ pointerEvents: isReadable ? 'auto' : 'none' }}>
        {choices.map((choice) => (
          <SelectOptionItem
            key={choice.answer}
            title={choice.answer}
            disabled={isSending || isDone}
            onPress={() => goNext(choice)}
          />
        ))}
      </Box>
      {isSending && <Loader color="brand" />}
      <SurveyFinishedBottomSheet
        isVisible={isDone && !isClosed}
        onClose={() => setIsClosed(true)}
        onHide={() => navigation.navigate('Health')}
      />
    </StepPage>
  )
}

const DOUBLE_TAP_MS = 400

/** The second tap of a double one lands on the next question, which nobody has read by then. */
function useIsReadable(question: number) {
  // Undefined at first, so that the first question has to wait as well.
  const [readable, setReadable] = useState<number>()
  useEffect(() => {
    const timer = setTimeout(() => setReadable(question), DOUBLE_TAP_MS)
    return () => clearTimeout(timer)
  }, [question])
  // Comparing numbers locks a new question from its very first render: the state still holds 0
  // when question 1 appears, and matches only after 400 ms. A boolean would stay true until an
  // effect had reset it.
  return readable === question
}

/**
 * A hook can't be called conditionally, but a component can be mounted conditionally. It is absent
 * on the first question, where the back key isn't intercepted.
 */
function BackKey({ onPress }: { onPress(): void }) {
  usePreventNavigatingBack({ customAndroidHandler: onPress })
  return null
}
