import { useHealthProgramVideoExercise } from '@/api-sdk/content/programs'
import type { SuggestionCardProps } from '@/shared/clinic/messages/listProps'
import { readLink } from '@/shared/clinic/messages/readLink'
import { useT } from '../../typed'
import { formatExerciseInfo } from './contentInfo'
import { MedicalConversationSuggestionCardVideoBase } from './MedicalConversationSuggestionCardVideoBase'

interface Props extends Pick<SuggestionCardProps, 'suggestionMetadata'> {
  navigateToProgramExercise(exercise: { exerciseId: string; spaceSlug?: string }): void
}

/** An exercise of a health programme, which the member can play without following the programme. */
export function MedicalConversationSuggestionCardProgramExercise({
  suggestionMetadata,
  navigateToProgramExercise,
}: Props) {
  const t = useT()
  const { datoId, space } = readLink(suggestionMetadata)
  const query = useHealthProgramVideoExercise({ id: datoId })
  const exercise = query.data
  return (
    <MedicalConversationSuggestionCardVideoBase
      query={query}
      item={
        exercise && {
          picture: exercise.thumbnail,
          title: exercise.title,
          subtitle: formatExerciseInfo(exercise, t),
        }
      }
      navigateToContent={() =>
        exercise && navigateToProgramExercise({ exerciseId: exercise.id, spaceSlug: space })
      }
    />
  )
}
