import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Screen } from '@/design-system'
import type { ButtonNextProps } from '@/design-system'
import type { QuestionProps } from './question'
import { HealthSurveyBottomButton, HealthSurveyBottomButtonSpacer } from './HealthSurveyBottomButton'
import { HealthSurveyQuestionTitle } from './HealthSurveyQuestionTitle'

interface Props extends Omit<QuestionProps, 'onAnswerSelected'> {
  button: Pick<ButtonNextProps, 'children' | 'disabled' | 'onPress'>
  /** What answers the question. */
  children: ReactNode
}

/** The title of a question, what answers it, and the button that goes on. */
export const QuestionPage = ({ question, previousAnswers, ctaFadingColor, button, children }: Props) => (
  <>
    <Screen.KeyboardAwareScrollView contentContainerStyle={styles.content}>
      <HealthSurveyQuestionTitle question={question} previousAnswers={previousAnswers} />
      {children}
      <HealthSurveyBottomButtonSpacer />
    </Screen.KeyboardAwareScrollView>
    <HealthSurveyBottomButton fadingColor={ctaFadingColor} {...button} />
  </>
)

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
