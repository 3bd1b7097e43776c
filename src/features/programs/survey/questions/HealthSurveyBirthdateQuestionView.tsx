import { startOfDay } from 'date-fns/startOfDay'
import { useState } from 'react'
import type { HealthProgramSurveyBirthdateQuestionRecord } from '@/api-sdk/content/surveys'
import { Card, Screen } from '@/design-system'
import { parseDate } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { LabeledDatePicker } from '@/shared/common-mobile/forms/LabeledDatePicker'
import { useT } from '../../typed'
import { allowedBirthdates, answerBirthdate, isBirthdateAllowed } from '../birthdate'
import type { QuestionProps } from './question'
import { QuestionPage } from './QuestionPage'

export function HealthSurveyBirthdateQuestionView(
  props: QuestionProps<HealthProgramSurveyBirthdateQuestionRecord>,
) {
  const { question, onAnswerSelected } = props
  const t = useT()
  const today = parseDate(useToday())
  // At the end of its day, the latest date would be one day short of the age that it stands for.
  const [birthdate, setBirthdate] = useState(() => startOfDay(allowedBirthdates(question, today).latest))
  const isAllowed = isBirthdateAllowed(question, birthdate, today)

  return (
    <QuestionPage
      {...props}
      button={{
        disabled: !isAllowed,
        onPress: () => onAnswerSelected(answerBirthdate(question, birthdate, today)),
      }}
    >
      <Screen.Wrapper>
        <Card>
          <LabeledDatePicker
            label={t('healthProgram:survey.birthdate')}
            date={birthdate}
            onChange={setBirthdate}
            error={isAllowed ? undefined : t('healthProgram:survey.birthdateRefused')}
          />
        </Card>
      </Screen.Wrapper>
    </QuestionPage>
  )
}
