import { useState } from 'react'
import { useClinicUserQuery } from '@/api-sdk/clinic/clinicUser'
import { Button, SelectOptionItem, TextArea, VStack } from '@/design-system'
import { readGender } from '../team/names'
import { useT, type ClinicScreen } from '../typed'
import { useSurvey } from './context'
import { questions, type Choice, type Detail, type QuestionStep } from './questions'
import { steps } from './steps'
import { SurveyPage } from './SurveyPage'

/** Every step after the first: `questions` says what its route asks. */
export default function QuestionScreen({ navigation, route: { name: step } }: ClinicScreen<QuestionStep>) {
  const t = useT()
  const { surveyData, isSending, answer } = useSurvey()
  const gender = readGender(useClinicUserQuery().data?.gender)
  const question = questions[step]
  const { field } = steps[step]
  const onAnswer = (value: string) => answer(step, { [field]: value }, navigation.navigate)

  return (
    <SurveyPage step={step} title={t(question.title, { context: gender })}>
      {'choices' in question ? (
        <Choices choices={question.choices} chosen={surveyData[field]} {...{ isSending, onAnswer }} />
      ) : (
        <FreeText detail={question} {...{ isSending, onAnswer }} />
      )}
    </SurveyPage>
  )
}

interface AnswerProps {
  isSending: boolean
  onAnswer(value: string): void
}

function Choices({
  choices,
  chosen,
  isSending,
  onAnswer,
}: AnswerProps & { choices: Choice[]; chosen?: string }) {
  const t = useT()
  return (
    <VStack gap="$px8">
      {choices.map(({ value, emoji, label }) => (
        <SelectOptionItem
          key={value}
          title={t(label)}
          decorProps={{ type: 'emoji', visual: emoji }}
          selected={value === chosen}
          progress={isSending && value === chosen}
          onPress={() => onAnswer(value)}
        />
      ))}
    </VStack>
  )
}

function FreeText({ detail, isSending, onAnswer }: AnswerProps & { detail: Detail }) {
  const t = useT()
  const [text, setText] = useState('')
  return (
    <>
      <TextArea
        label={t(detail.label)}
        placeholder={t(detail.placeholder)}
        value={text}
        onChange={setText}
        minHeight={120}
      />
      <Button size="lg" progress={isSending} onPress={() => onAnswer(text)}>
        {t(detail.submit)}
      </Button>
    </>
  )
}
