import type { CheckupQuestion } from '@/api-sdk/content/programJourney'
import { HeadingNext, SelectOptionItem, TextArea, VStack } from '@/design-system'
import type { HealthProgram } from '../../program/HealthProgram'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import { EffectivenessSlider } from '../EffectivenessSlider'
import type { CheckupAnswer } from './checkup'

interface Props {
  program: HealthProgram
  question: CheckupQuestion
  answer?: CheckupAnswer
  onChange(answer: CheckupAnswer): void
}

/** A level, one of several answers, a few words, or some of these together. */
export function CheckupQuestionView({ program, question, answer = {}, onChange }: Props) {
  const format = useFormatProgramString(program)
  const title = format(question.title)
  const { answers, isEffectivenessQuestion, freeTextAnswerPlaceholder: placeholder } = question
  return (
    <VStack gap="$px16">
      <HeadingNext level="h2" size="sm">
        {title}
      </HeadingNext>
      {isEffectivenessQuestion && (
        <EffectivenessSlider
          question={title}
          rating={answer.rating}
          onChange={(rating) => onChange({ ...answer, rating })}
        />
      )}
      {answers.length > 0 && (
        <VStack gap="$px8" role="group" aria-label={title}>
          {answers.map(({ id, title: choice }) => (
            <SelectOptionItem
              key={id}
              hideCaret
              title={format(choice)}
              selected={id === answer.answerId}
              onPress={() => onChange({ ...answer, answerId: id })}
            />
          ))}
        </VStack>
      )}
      {placeholder && (
        <TextArea
          aria-label={format(placeholder)}
          placeholder={format(placeholder)}
          value={answer.text ?? ''}
          onChange={(text) => onChange({ ...answer, text })}
        />
      )}
    </VStack>
  )
}
