import type { MedicalAnswers } from '../../conditions/medicalProfile'
import { normalizeSurveyAnswers } from '../answers'
import { HealthSurveyBackPainLocationQuestionView } from '../back-areas/HealthSurveyBackPainLocationQuestionView'
import { HealthSurveyBirthdateQuestionView } from './HealthSurveyBirthdateQuestionView'
import { HealthSurveyChoiceQuestionView } from './HealthSurveyChoiceQuestionView'
import { HealthSurveyFreeTextQuestionView } from './HealthSurveyFreeTextQuestionView'
import { HealthSurveySliderQuestionView } from './HealthSurveySliderQuestionView'
import type { QuestionProps } from './question'

/** Draws a question by its kind. Give it the question's id as `key`, or the last answer stays in the field. */
export function HealthSurveyQuestionView({ question, ...given }: QuestionProps) {
  const props = {
    ...given,
    onAnswerSelected: (answers: MedicalAnswers) => given.onAnswerSelected(normalizeSurveyAnswers(answers)),
  }
  switch (question.__typename) {
    case 'HealthProgramSurveyChoiceQuestionRecord':
      return <HealthSurveyChoiceQuestionView {...props} question={question} />
    case 'HealthProgramSurveySliderQuestionRecord':
      return <HealthSurveySliderQuestionView {...props} question={question} />
    case 'HealthProgramSurveyFreeTextQuestionRecord':
      return <HealthSurveyFreeTextQuestionView {...props} question={question} />
    case 'HealthProgramSurveyBirthdateQuestionRecord':
      return <HealthSurveyBirthdateQuestionView {...props} question={question} />
    case 'HealthProgramSurveyBackPainLocationQuestionRecord':
      return <HealthSurveyBackPainLocationQuestionView {...props} question={question} />
  }
}
