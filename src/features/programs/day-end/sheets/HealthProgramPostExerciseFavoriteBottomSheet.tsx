import { useState } from 'react'
import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import { Box, ButtonNext, HStack, Icon, PressArea, Text, VStack } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useExerciseStatus } from '../../exercises/useExerciseStatus'
import {
  getExerciseIcon,
  getExercisePicture,
  getExerciseTitle,
  getExerciseType,
} from '../../program/descriptions'
import type { HealthProgram } from '../../program/HealthProgram'
import { useT } from '../../typed'
import { HealthProgramPostExerciseBottomSheet, type StepProps } from './HealthProgramPostExerciseBottomSheet'

interface Props extends StepProps {
  program: Pick<HealthProgram, 'slug'>
  exercises: ExerciseRecord[]
  onSubmit(): void
  onSkip(): void
}

/** Offers to keep the day's exercises. */
export function HealthProgramPostExerciseFavoriteBottomSheet(props: Props) {
  const { program, exercises, onSubmit, onSkip, ...sheet } = props
  const t = useT()
  const { updateFavoriteExercise } = useExerciseStatus()
  const { guard } = useSendGuard()
  // Those that are kept are no longer offered, but stay here while the card slides away.
  const [offered] = useState(exercises)
  const [chosen, setChosen] = useState<string[]>([])

  const toggle = (id: string) =>
    setChosen((ids) => (ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]))

  function keep() {
    for (const id of chosen) updateFavoriteExercise(id, true, { programSlug: program.slug })
    onSubmit()
    return DONE
  }
  return (
    <HealthProgramPostExerciseBottomSheet
      {...sheet}
      title={t(`healthProgram:postExercise.favorite.${offered.length > 1 ? 'titleMany' : 'title'}`)}
      subtitle={t('healthProgram:postExercise.favorite.subtitle')}
    >
      <VStack gap="$px12">
        {offered.map((exercise) => (
          <ExerciseRow
            key={exercise.id}
            exercise={exercise}
            isChosen={chosen.includes(exercise.id)}
            onToggle={() => toggle(exercise.id)}
          />
        ))}
      </VStack>
      <VStack gap="$px8">
        <ButtonNext disabled={chosen.length === 0} onPress={() => guard(keep)}>
          {t('healthProgram:postExercise.favorite.addToFavorites')}
        </ButtonNext>
        <ButtonNext size="sm" variant="plain" onPress={onSkip}>
          {t('healthProgram:postExercise.skip')}
        </ButtonNext>
      </VStack>
    </HealthProgramPostExerciseBottomSheet>
  )
}

interface RowProps {
  exercise: ExerciseRecord
  isChosen: boolean
  onToggle(): void
}

function ExerciseRow({ exercise, isChosen, onToggle }: RowProps) {
  const t = useT()
  const icon = getExerciseIcon(exercise)
  return (
    <HStack gap="$px12" sx={{ alignItems: 'center' }}>
      <DatoImage
        image={getExercisePicture(exercise)}
        width={48}
        height={48}
        style={{ borderRadius: 20, overflow: 'hidden' }}
      />
      <Box sx={{ flex: 1 }}>
        <Text weight="medium">{getExerciseTitle(exercise)}</Text>
        <HStack gap="$px4" sx={{ alignItems: 'center' }}>
          {icon && <Icon visual={icon} size="size16" color="grey700" />}
          <Text size="size14" color="grey700">
            {getExerciseType(exercise, t)}
          </Text>
        </HStack>
      </Box>
      <PressArea
        aria-label={t('healthProgram:postExercise.favorite.keep', { title: getExerciseTitle(exercise) })}
        aria-pressed={isChosen}
        onPress={onToggle}
        sx={{ padding: '$px10', borderRadius: '$px16' }}
      >
        <Icon
          visual={isChosen ? 'Heart' : 'HeartStroke'}
          size="size24"
          color={isChosen ? 'pink700HighContrast' : 'grey700'}
        />
      </PressArea>
    </HStack>
  )
}
