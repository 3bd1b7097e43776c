import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Screen, type ButtonNextProps } from '@/design-system'
import { useT } from '../../typed'
import type { QuestionProps } from './question'
import { HealthSurveyBottomButton, HealthSurveyBottomButtonSpacer } from './HealthSurveyBottomButton'
import { HealthSurveyQuestionTitle } from './HealthSurveyQuestionTitle'

interface Props extends Omit<QuestionProps, 'onAnswerSelected'> {
  /** Unless it has words of its own, it bears the editors'. */
  button: Pick<ButtonNextProps, 'children' | 'disabled' | 'onPress'>
  /** What answers the question. */
  children: ReactNode
}

/** The title of a question, what answers it, and the button that goes on. */
export function QuestionPage({ question, previousAnswers, ctaFadingColor, button, children }: Props) {
  const t = useT()
  const buttonLabel = 'buttonLabel' in question ? question.buttonLabel : null
  return (
    <>
      <Screen.KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <HealthSurveyQuestionTitle question={question} previousAnswers={previousAnswers} />
        {children}
        <HealthSurveyBottomButtonSpacer />
      </Screen.KeyboardAwareScrollView>
      <HealthSurveyBottomButton fadingColor={ctaFadingColor} {...button}>
        {button.children ?? buttonLabel ?? t('healthProgram:survey.nextCta')}
      </HealthSurveyBottomButton>
    </>
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
