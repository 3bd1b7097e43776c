import { ButtonNext, EmptyPlaceholder } from '@/design-system'
import { useT } from '../typed'

/** For an exercise that was done on another phone, before a sign-out, or without writing anything. */
export function NoAnswersHere({ onRestart }: { onRestart(): void }) {
  const t = useT()
  return (
    <EmptyPlaceholder icon={{ visual: 'Pencil' }} title={t('healthProgram:writing.noAnswersHere')}>
      <ButtonNext onPress={onRestart}>{t('healthProgram:task.restartExercise')}</ButtonNext>
    </EmptyPlaceholder>
  )
}
