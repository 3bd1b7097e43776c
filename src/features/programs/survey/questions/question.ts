import type { ConditionAlias } from '@/api-sdk/content/programs'
import type { HealthSurveyQuestion } from '@/api-sdk/content/surveys'
import type { Color } from '@/design-system'
import type { MedicalAnswers } from '../../conditions/medicalProfile'

/** What each kind of question gets. */
export interface QuestionProps<Question = HealthSurveyQuestion> {
  question: Question
  /** Those given earlier in this survey. */
  previousAnswers: MedicalAnswers
  /** The editors' names for conditions. */
  aliases?: readonly ConditionAlias[]
  /** The colour into which the content fades behind the button. */
  ctaFadingColor?: Color
  /** By trait. */
  onAnswerSelected(answers: MedicalAnswers): void
}
