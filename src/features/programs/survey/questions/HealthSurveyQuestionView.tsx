import type { ReactNode } from 'react'
import { logger } from '../../logger'
import { normalizeSurveyAnswers } from '../answers'
import { HealthSurveyBirthdateQuestionView } from './HealthSurveyBirthdateQuestionView'
import { HealthSurveyChoiceQuestionView } from './HealthSurveyChoiceQuestionView'
import { HealthSurveyFreeTextQuestionView } from './HealthSurveyFreeTextQuestionView'
import { HealthSurveySliderQuestionView } from './HealthSurveySliderQuestionView'
import type { QuestionProps } from './question'

interface Props extends QuestionProps {
  /** Draws the kinds that only this survey's pages know. */
  renderCustomQuestion?(props: QuestionProps): ReactNode
}

/** Draws a question by its kind. Give it the question's id as `key`, or the last answer stays in the field. */
export function HealthSurveyQuestionView({ renderCustomQuestion, ...given }: Props) {
  const props: QuestionProps = {
    ...given,
    onAnswerSelected: (answers) => given.onAnswerSelected(normalizeSurveyAnswers(answers)),
  }
  const { question } = props
  switch (question.__typename) {
    case 'HealthProgramSurveyChoiceQuestionRecord':
      return <HealthSurveyChoiceQuestionView {...props} question={question} />
    case 'HealthProgramSurveySliderQuestionRecord':
      return <HealthSurveySliderQuestionView {...props} question={question} />
    case 'HealthProgramSurveyFreeTextQuestionRecord':
      return <HealthSurveyFreeTextQuestionView {...props} question={question} />
    case 'HealthProgramSurveyBirthdateQuestionRecord':
      return <HealthSurveyBirthdateQuestionView {...props} question={question} />
    default: {
      const drawn = renderCustomQuestion?.(props)
      if (drawn) return drawn
      logger.error('Question found with an unknown type', { unknownType: question.__typename })
      return null
    }
  }
}
