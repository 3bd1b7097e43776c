import { useState } from 'react'
import { Screen } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { afterTask } from '../../destinations'
import { HealthProgramScreenContainer } from '../../frame/HealthProgramScreenContainer'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import type { FreeText } from '../../survey/answers'
import { ExercisePage, type TaskExercise } from '../../task/ExercisePage'
import { useT, type ProgramScreen } from '../../typed'
import { useWriting } from '../useWriting'
import { QuestionStep } from './QuestionStep'
import {
  answer,
  begin,
  collectAnswers,
  currentAnswer,
  currentQuestion,
  stepBack,
  stepOn,
  takesOwnWords,
} from './steps'

type Props = ProgramScreen<'HealthProgramWrittenExercise'>
type Page = TaskExercise<'HealthProgramWrittenExerciseRecord'>

export default function HealthProgramWrittenExerciseScreen({ navigation, route }: Props) {
  return (
    <ExercisePage {...route.params} kind="HealthProgramWrittenExerciseRecord">
      {(page) => <Questions {...page} navigation={navigation} />}
    </ExercisePage>
  )
}

function Questions({ navigation, ...page }: Page & Pick<Props, 'navigation'>) {
  const { program, task, exercise } = page
  const t = useT()
  const format = useFormatProgramString(program)
  const { finish } = useWriting(page)
  const { guard, ...finishing } = useSendGuard()
  const [progress, setProgress] = useState(() => begin(exercise))
  useIsUnfinished(Object.keys(progress.answers).length > 0, finishing)
  const question = currentQuestion(exercise, progress)
  const step = progress.path.length

  function goBack() {
    const earlier = stepBack(progress)
    if (earlier) setProgress(earlier)
    else navigation.goBack()
  }
  usePreventNavigatingBack({ customAndroidHandler: goBack })

  const goOn = (given: FreeText) =>
    guard(() => {
      const answered = answer(progress, given)
      const next = stepOn(exercise, answered, format)
      if (next) return setProgress(next)
      finish(collectAnswers(exercise, answered, format, t))
      navigation.navigate(...afterTask(program, task))
      return DONE
    })

  return (
    <HealthProgramScreenContainer program={program}>
      <Screen.Nav
        leftItem={<Screen.BackButton onPress={goBack} />}
        progress={step / Math.max(exercise.numberSteps, step)}
      />
      {question && (
        <QuestionStep
          key={step}
          program={program}
          question={question}
          given={currentAnswer(progress)}
          takesOwnWords={takesOwnWords(exercise, progress, question)}
          isLast={step >= exercise.numberSteps}
          onChange={(given) => setProgress(answer(progress, given))}
          onSubmit={goOn}
        />
      )}
    </HealthProgramScreenContainer>
  )
}
