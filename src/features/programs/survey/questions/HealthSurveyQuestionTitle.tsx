import { Screen, TextNext } from '@/design-system'
import { useFormatStringWithMedicalProfile } from '../../conditions/useFormatStringWithMedicalProfile'
import type { QuestionProps } from './question'
import { TextWithHighlight } from './TextWithHighlight'

type Props = Pick<QuestionProps, 'question' | 'previousAnswers'>

export function HealthSurveyQuestionTitle({ question, previousAnswers }: Props) {
  const format = useFormatStringWithMedicalProfile(previousAnswers)
  const { supertitle, title, subtitle } = question
  return (
    <Screen.Title
      header={supertitle ? <TextNext color="$caption">{supertitle}</TextNext> : null}
      title={<TextWithHighlight highlightProps={{ color: '$indigo500' }}>{format(title)}</TextWithHighlight>}
      subtitle={subtitle}
    />
  )
}

/** The title as a screen reader says it, for the control that answers the question. */
export function useSpokenTitle({ question, previousAnswers }: Props) {
  const format = useFormatStringWithMedicalProfile(previousAnswers)
  return format(question.title).replaceAll('*', '')
}
