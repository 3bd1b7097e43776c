import { useState } from 'react'
import type { HealthProgramSurveyFreeTextQuestionRecord } from '@/api-sdk/content/surveys'
import { Box, PillsSelector, Screen, TextArea } from '@/design-system'
import { useT } from '../../typed'
import { answerFreeText } from '../answers'
import { useSpokenTitle } from './HealthSurveyQuestionTitle'
import type { QuestionProps } from './question'
import { QuestionPage } from './QuestionPage'

export function HealthSurveyFreeTextQuestionView(
  props: QuestionProps<HealthProgramSurveyFreeTextQuestionRecord>,
) {
  const { question, onAnswerSelected } = props
  const t = useT()
  const spokenTitle = useSpokenTitle(props)
  const [typed, setTyped] = useState('')
  const [suggestions, setSuggestions] = useState<string[]>([])
  const hasAnswer = typed !== '' || suggestions.length > 0
  const hasSuggestions = question.prefilledAnswers.length > 0

  const toggle = (title: string) =>
    setSuggestions((all) => (all.includes(title) ? all.filter((one) => one !== title) : [...all, title]))

  return (
    <QuestionPage
      {...props}
      button={{
        children: hasAnswer ? question.filledFreeTextButtonLabel : question.emptyFreeTextButtonLabel,
        onPress: () => onAnswerSelected(answerFreeText(question, { typed, suggestions }, t)),
      }}
    >
      <Screen.Wrapper style={hasSuggestions && { flexGrow: 1, justifyContent: 'flex-end' }}>
        <Box sx={{ gap: '$px16', paddingBottom: '$px16' }}>
          {hasSuggestions && (
            <PillsSelector
              wrap
              size="md"
              pills={question.prefilledAnswers.map(({ title }) => ({
                label: title,
                selected: suggestions.includes(title),
                onPress: () => toggle(title),
              }))}
            />
          )}
          <TextArea
            aria-label={spokenTitle}
            minHeight={110}
            placeholder={question.placeholder}
            value={typed}
            onChange={setTyped}
          />
        </Box>
      </Screen.Wrapper>
    </QuestionPage>
  )
}
