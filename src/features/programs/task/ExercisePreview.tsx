import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import { ButtonNext, HStack, Icon, TextNext, VStack, type IconProps } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import {
  getExerciseDuration,
  getExercisePicture,
  getExerciseRedoCtaTitle,
  getExerciseType,
} from '../program/descriptions'
import { useT } from '../typed'
import { CollapsibleText } from './CollapsibleText'

interface Props {
  exercise: ExerciseRecord
  shouldCollapseExcerpt: boolean
  isDarkTheme: boolean
  /** For an exercise that is done and has a page of its own. */
  onRedo?(): void
}

/** One exercise of a day: how long it takes, what it is, and what it needs. */
export function ExercisePreview({ exercise, shouldCollapseExcerpt, isDarkTheme, onRedo }: Props) {
  const t = useT()
  const { equipment, excerpt } = exercise
  const facts: [IconProps['visual'], string | null | undefined][] = [
    ['Hourglass', getExerciseDuration(exercise, t)],
    ['Target', getExerciseType(exercise, t)],
    ['Dumbbells', equipment],
  ]
  return (
    <VStack gap="$px12">
      <HStack gap="$px16" sx={{ alignItems: 'center' }}>
        <DatoImage
          image={getExercisePicture(exercise)}
          width={64}
          height={72}
          style={{ borderRadius: 12, overflow: 'hidden' }}
        />
        <VStack gap="$px4" sx={{ flex: 1 }}>
          {facts.map(
            ([icon, words]) =>
              words && (
                <HStack key={icon} gap="$px8" sx={{ alignItems: 'center' }}>
                  <Icon visual={icon} size="size16" color={isDarkTheme ? 'white' : 'grey700'} />
                  <TextNext size="$text200" color={isDarkTheme ? 'white' : 'grey700'} sx={{ flexShrink: 1 }}>
                    {words}
                  </TextNext>
                </HStack>
              ),
          )}
          {onRedo && (
            <ButtonNext size="xs" variant="secondary" onPress={onRedo} sx={{ alignSelf: 'flex-start' }}>
              {getExerciseRedoCtaTitle(exercise, t)}
            </ButtonNext>
          )}
        </VStack>
      </HStack>
      {excerpt ? <CollapsibleText shouldCollapse={shouldCollapseExcerpt}>{excerpt}</CollapsibleText> : null}
    </VStack>
  )
}
