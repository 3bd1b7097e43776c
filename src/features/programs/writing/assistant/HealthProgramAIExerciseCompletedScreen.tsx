import { useState } from 'react'
import { Box, ButtonNext, Screen, TabList } from '@/design-system'
import { afterTask } from '../../destinations'
import { useExerciseStatus } from '../../exercises/useExerciseStatus'
import { HealthProgramScreenContainer } from '../../frame/HealthProgramScreenContainer'
import { Shield } from '../../frame/Shield'
import { ExercisePage, type TaskExercise } from '../../task/ExercisePage'
import { useT, type ProgramScreen } from '../../typed'
import { NoAnswersHere } from '../NoAnswersHere'
import { readStoredConversation, type FinishedConversation } from './AIExerciseConversation'
import { AIExerciseMessageListView } from './AIExerciseMessageListView'
import { AIExerciseSummaryView } from './AIExerciseSummaryView'

type Props = ProgramScreen<'HealthProgramAIExerciseCompleted'>

export default function HealthProgramAIExerciseCompletedScreen(props: Props) {
  return (
    <ExercisePage {...props.route.params} kind="StandaloneAiExerciseRecord">
      {(page) => <Report {...props} {...page} />}
    </ExercisePage>
  )
}

/** The report right after the exercise, from where the day ends, or whenever the member reads it again. */
function Report({
  navigation,
  route,
  program,
  task,
  exercise,
}: Props & TaskExercise<'StandaloneAiExerciseRecord'>) {
  const t = useT()
  const { getExerciseMetaData } = useExerciseStatus()
  const { justCompleted, ...params } = route.params
  const conversation = readStoredConversation(getExerciseMetaData(exercise.id))

  return (
    <HealthProgramScreenContainer program={program} themeState="ai_exercise">
      <Screen.Nav alwaysShowTitle leftItem={<Screen.BackButton />} title={exercise.title} />
      <Screen.ScrollView>
        <Screen.Wrapper>
          {conversation ? (
            <Conversation {...conversation} />
          ) : (
            <NoAnswersHere onRestart={() => navigation.replace('HealthProgramAIExercise', params)} />
          )}
        </Screen.Wrapper>
      </Screen.ScrollView>
      {justCompleted && (
        <Screen.FixedActionArea noShadow backgroundColor="transparent">
          <Shield>
            <ButtonNext size="lg" onPress={() => navigation.navigate(...afterTask(program, task))}>
              {t('healthProgram:aiExerciseCompleted.completeExercise')}
            </ButtonNext>
          </Shield>
        </Screen.FixedActionArea>
      )}
    </HealthProgramScreenContainer>
  )
}

function Conversation({ messages, summary }: FinishedConversation) {
  const t = useT()
  const [tab, setTab] = useState(0)
  if (!summary) return <AIExerciseMessageListView messages={messages} />
  return (
    <Box sx={{ gap: '$px16', paddingTop: '$px16' }}>
      <TabList
        items={[
          { title: t('healthProgram:aiExerciseCompleted.summaryTab') },
          { title: t('healthProgram:aiExerciseCompleted.conversationTab') },
        ]}
        selectedIndex={tab}
        onPress={setTab}
      />
      <Box role="tabpanel">
        {tab === 0 ? (
          <AIExerciseSummaryView summary={summary} />
        ) : (
          <AIExerciseMessageListView messages={messages} />
        )}
      </Box>
    </Box>
  )
}
