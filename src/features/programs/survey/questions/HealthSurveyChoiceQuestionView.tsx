import { useState } from 'react'
import type { HealthProgramSurveyChoiceQuestionRecord } from '@/api-sdk/content/surveys'
import { Box, PillsSelector, Screen, SelectOptionItem } from '@/design-system'
import { answerChoice, pressOption } from '../answers'
import { useIsConditionMet } from '../useIsConditionMet'
import type { QuestionProps } from './question'
import { QuestionPage } from './QuestionPage'

export function HealthSurveyChoiceQuestionView(
  props: QuestionProps<HealthProgramSurveyChoiceQuestionRecord>,
) {
  const { question, previousAnswers, aliases, onAnswerSelected } = props
  const isMet = useIsConditionMet(aliases)
  const [chosen, setChosen] = useState<string[]>([])

  const options = question.answers
    .filter(({ condition }) => isMet(condition, previousAnswers))
    .map((option) => ({
      ...option,
      isChosen: chosen.includes(option.id),
      onPress: () => setChosen((ids) => pressOption(question, ids, option)),
    }))

  return (
    <QuestionPage
      {...props}
      button={{
        disabled: chosen.length === 0,
        onPress: () => onAnswerSelected(answerChoice(question, chosen)),
      }}
    >
      <Screen.Wrapper>
        {question.displayAsPills ? (
          <PillsSelector
            wrap
            size="md"
            pills={options.map(({ title, emoji, isChosen, onPress }) => ({
              label: title,
              emoji: emoji ?? undefined,
              selected: isChosen,
              onPress,
            }))}
          />
        ) : (
          <Box sx={{ gap: '$px8' }}>
            {options.map(({ id, title, subtitle, emoji, isChosen, onPress }) => (
              <SelectOptionItem
                key={id}
                title={title}
                subtitle={subtitle}
                decorProps={emoji ? { type: 'emoji', visual: emoji } : undefined}
                selected={isChosen}
                hideCaret
                onPress={onPress}
              />
            ))}
          </Box>
        )}
      </Screen.Wrapper>
    </QuestionPage>
  )
}
