import type { HealthProgramTransitionScreenRecord } from '@/api-sdk/content/surveys'
import { Box, HeadingNext, Screen, TextNext, type Color } from '@/design-system'
import type { MedicalAnswers } from '../../conditions/medicalProfile'
import { useFormatStringWithMedicalProfile } from '../../conditions/useFormatStringWithMedicalProfile'
import { useT } from '../../typed'
import { HealthSurveyBottomButton, HealthSurveyBottomButtonSpacer } from './HealthSurveyBottomButton'
import { HealthSurveyStepper } from './HealthSurveyStepper'

interface Props {
  transition: HealthProgramTransitionScreenRecord
  /** Those given so far, which its words may take up. */
  answers: MedicalAnswers
  stepperNumberColor?: Color
  ctaFadingColor?: Color
  onNext(): void
}

/** A pause between questions: a word, a quotation, or what comes next. */
export function HealthSurveyTransitionView({
  transition,
  answers,
  stepperNumberColor,
  ctaFadingColor,
  onNext,
}: Props) {
  const t = useT()
  const format = useFormatStringWithMedicalProfile(answers)
  const { emoji, title, steps, quoteAuthor, buttonLabel } = transition
  const message = format(transition.message)
  // Without a title, the message is what the page says.
  const isHeading = !title && !quoteAuthor

  return (
    <>
      <Screen.ScrollView>
        <Screen.Title
          emojis={emoji ? [emoji] : undefined}
          title={title ? format(title) : isHeading && message}
        />
        <Screen.Wrapper>
          <Box sx={{ gap: '$px24' }}>
            {quoteAuthor ? (
              <Box>
                <HeadingNext level="h1" size="md">
                  {t('healthProgram:survey.quotation', { words: message })}
                </HeadingNext>
                <TextNext color="$caption" sx={{ marginTop: '$px12' }}>
                  {quoteAuthor}
                </TextNext>
              </Box>
            ) : (
              !isHeading && <TextNext>{message}</TextNext>
            )}
            {steps.length > 0 && <HealthSurveyStepper steps={steps} numberColor={stepperNumberColor} />}
          </Box>
        </Screen.Wrapper>
        <HealthSurveyBottomButtonSpacer />
      </Screen.ScrollView>
      <HealthSurveyBottomButton fadingColor={ctaFadingColor} onPress={onNext}>
        {buttonLabel}
      </HealthSurveyBottomButton>
    </>
  )
}
