import { Screen, TextNext, VStack } from '@/design-system'
import { PersonalizedText } from '../../cards/PersonalizedText'
import { useExerciseStatus } from '../../exercises/useExerciseStatus'
import { HealthProgramScreenContainer } from '../../frame/HealthProgramScreenContainer'
import { ExercisePage, type TaskExercise } from '../../task/ExercisePage'
import { useTrackProgramView } from '../../tracking/useTrackProgramView'
import type { ProgramScreen } from '../../typed'
import { NoAnswersHere } from '../NoAnswersHere'
import { AcknowledgementBlock } from './AcknowledgementBlock'
import { readStoredAnswers } from './storedAnswers'

type Props = ProgramScreen<'HealthProgramWrittenExerciseCompleted'>

export default function HealthProgramWrittenExerciseCompletedScreen({ navigation, route }: Props) {
  return (
    <ExercisePage {...route.params} kind="HealthProgramWrittenExerciseRecord">
      {(page) => (
        <Answers
          {...page}
          onRestart={() => navigation.replace('HealthProgramWrittenExercise', route.params)}
        />
      )}
    </ExercisePage>
  )
}

interface AnswersProps extends TaskExercise<'HealthProgramWrittenExerciseRecord'> {
  onRestart(): void
}

function Answers({ program, exercise, onRestart }: AnswersProps) {
  const { getExerciseMetaData } = useExerciseStatus()
  const { id, title, questions } = exercise
  const answers = readStoredAnswers(getExerciseMetaData(id))

  useTrackProgramView(program, 'HealthProgramWrittenExerciseCompleted', exercise)

  const acknowledgementOf = (questionId: string) =>
    questions.find((question) => question.id === questionId)?.acknowledgementParagraph

  return (
    <HealthProgramScreenContainer program={program} themeState="writtenExerciseCompleted">
      <Screen.Nav alwaysShowTitle leftItem={<Screen.BackButton />} title={title} />
      <Screen.ScrollView>
        <Screen.Wrapper>
          {answers.length === 0 && <NoAnswersHere onRestart={onRestart} />}
          <VStack gap="$px24">
            {answers.map(({ id: questionId, question, answer }) => {
              const acknowledgement = answer ? null : acknowledgementOf(questionId)
              if (acknowledgement)
                return (
                  <AcknowledgementBlock
                    key={questionId}
                    program={program}
                    title={question}
                    description={acknowledgement}
                  />
                )
              return (
                <VStack key={questionId} gap="$px4">
                  <TextNext weight="medium" color="$heading">
                    <PersonalizedText program={program}>{question}</PersonalizedText>
                  </TextNext>
                  {answer ? <TextNext>{answer}</TextNext> : null}
                </VStack>
              )
            })}
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
    </HealthProgramScreenContainer>
  )
}
