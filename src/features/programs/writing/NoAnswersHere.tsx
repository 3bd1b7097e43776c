import { ButtonNext, Icon, TextNext, VStack } from '@/design-system'
import { useT } from '../typed'

/**
 * For an exercise that was done on another phone, before a sign-out, or without writing anything. It may stand
 * before a programme's night sky, where the usual placeholder can't be read.
 */
export function NoAnswersHere({ onRestart }: { onRestart(): void }) {
  const t = useT()
  return (
    <VStack gap="$px16" sx={{ alignItems: 'center', paddingVertical: '$px24' }}>
      <Icon visual="Pencil" size="size40" variant="grey400" />
      <TextNext align="center">{t('healthProgram:writing.noAnswersHere')}</TextNext>
      <ButtonNext onPress={onRestart}>{t('healthProgram:task.restartExercise')}</ButtonNext>
    </VStack>
  )
}
