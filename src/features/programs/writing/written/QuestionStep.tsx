import type { WrittenExerciseQuestion } from '@/api-sdk/content/programExercises'
import { PillsSelector, Screen, SelectOptionItem, TextArea, VStack } from '@/design-system'
import type { HealthProgram } from '../../program/HealthProgram'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import type { FreeText } from '../../survey/answers'
import {
  HealthSurveyBottomButton,
  HealthSurveyBottomButtonSpacer,
} from '../../survey/questions/HealthSurveyBottomButton'
import { Shield } from '../../frame/Shield'
import { useT } from '../../typed'
import { findChosen } from './steps'

interface Props {
  program: HealthProgram
  question: WrittenExerciseQuestion
  given: FreeText
  takesOwnWords: boolean
  isLast: boolean
  onChange(given: FreeText): void
  onSubmit(given: FreeText): void
}

/** One question: a press on a ready answer goes on at once, own words wait for the button. */
export function QuestionStep(props: Props) {
  const { program, question, given, takesOwnWords, isLast, onChange, onSubmit } = props
  const t = useT()
  const format = useFormatProgramString(program)
  const { typed, suggestions } = given
  const title = format(question.title)
  const chosen = findChosen(question, given, format)

  const toggle = (suggestion: string) =>
    onChange({
      typed,
      suggestions: suggestions.includes(suggestion)
        ? suggestions.filter((one) => one !== suggestion)
        : [...suggestions, suggestion],
    })

  return (
    <>
      <Screen.KeyboardAwareScrollView>
        <Screen.Title
          emojis={question.emoji ? [question.emoji] : undefined}
          title={title}
          subtitle={question.subtitle}
        />
        <Screen.Wrapper>
          <VStack gap="$px16">
            {question.answers.length > 0 && (
              <Shield>
                <VStack gap="$px8">
                  {question.answers.map((option) => (
                    <SelectOptionItem
                      key={option.title}
                      title={format(option.title)}
                      selected={option === chosen}
                      onPress={() => onSubmit({ typed: format(option.title), suggestions: [] })}
                    />
                  ))}
                </VStack>
              </Shield>
            )}
            {takesOwnWords && (
              <TextArea
                aria-label={title}
                minHeight={110}
                placeholder={question.freeTextAnswerPlaceholder ?? undefined}
                value={typed}
                onChange={(text) => onChange({ typed: text, suggestions })}
              />
            )}
            {takesOwnWords && question.preFilledFreeTextAnswers.length > 0 && (
              <PillsSelector
                wrap
                size="md"
                pills={question.preFilledFreeTextAnswers.map((suggestion) => ({
                  label: format(suggestion.title),
                  selected: suggestions.includes(suggestion.title),
                  onPress: () => toggle(suggestion.title),
                }))}
              />
            )}
          </VStack>
        </Screen.Wrapper>
        <HealthSurveyBottomButtonSpacer />
      </Screen.KeyboardAwareScrollView>
      {takesOwnWords && (
        <HealthSurveyBottomButton onPress={() => onSubmit(given)}>
          {question.submitCta ||
            t(isLast ? 'healthProgram:task.completeExercise' : 'healthProgram:survey.nextCta')}
        </HealthSurveyBottomButton>
      )}
    </>
  )
}
