import { useState } from 'react'
import type { HealthProgramSurveySliderQuestionRecord } from '@/api-sdk/content/surveys'
import { Alert, Box, Card, Screen, SegmentedSlider } from '@/design-system'
import { firstSliderPosition } from '../answers'
import { useSpokenTitle } from './HealthSurveyQuestionTitle'
import type { QuestionProps } from './question'
import { QuestionPage } from './QuestionPage'

/** It starts on the middle, which is an answer too. */
export function HealthSurveySliderQuestionView(
  props: QuestionProps<HealthProgramSurveySliderQuestionRecord>,
) {
  const { question, onAnswerSelected } = props
  const { choices, healthTrait, variant, minimumLabel, maximumLabel } = question
  const spokenTitle = useSpokenTitle(props)
  const [position, setPosition] = useState(() => firstSliderPosition(choices))
  const choice = choices[position]
  const details = choice?.details

  return (
    <QuestionPage
      {...props}
      button={{
        onPress: () => onAnswerSelected({ [healthTrait.name]: choice?.value }),
      }}
    >
      <Screen.Wrapper style={{ flexGrow: 1 }}>
        {details && (
          <Box sx={{ flexGrow: 1, justifyContent: 'flex-start', marginBottom: '$px24' }}>
            <Alert icon={null} title={details.title} description={details.subtitle} />
          </Box>
        )}
        <Card style={{ marginBottom: 32 }}>
          <SegmentedSlider
            aria-label={spokenTitle}
            minimumValue={0}
            maximumValue={choices.length - 1}
            value={position}
            onChange={setPosition}
            labelForValue={(value) => choices[value]?.label}
            {...{ variant, minimumLabel, maximumLabel }}
          />
        </Card>
      </Screen.Wrapper>
    </QuestionPage>
  )
}
