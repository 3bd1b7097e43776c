import type { ComponentType } from 'react'
import { MedicalConversationPartSuggestionType } from '@/api-sdk/clinic/enums'
import { MedicalConversationSuggestionCardProgram } from '@/features/programs/cards/chat/MedicalConversationSuggestionCardProgram'
import { MedicalConversationSuggestionCardProgramEnrollment } from '@/features/programs/cards/chat/MedicalConversationSuggestionCardProgramEnrollment'
import type { ProgramStep } from '@/features/programs/destinations'
import { MedicalConversationSuggestionCardArticle } from '@/features/spaces/cards/chat/MedicalConversationSuggestionCardArticle'
import { MedicalConversationSuggestionCardProgramExercise } from '@/features/spaces/cards/chat/MedicalConversationSuggestionCardProgramExercise'
import { MedicalConversationSuggestionCardSpace } from '@/features/spaces/cards/chat/MedicalConversationSuggestionCardSpace'
import { MedicalConversationSuggestionCardVideoExercise } from '@/features/spaces/cards/chat/MedicalConversationSuggestionCardVideoExercise'
import { MedicalConversationSuggestionCardVideoGroup } from '@/features/spaces/cards/chat/MedicalConversationSuggestionCardVideoGroup'
import type { SuggestionCardProps, SuggestionCards } from '@/shared/clinic/messages/listProps'

/** From the path of a link in a professional's message to the card that takes its place. */
export const linkCards = {
  '/space': 'content_space',
  '/article': 'content_article',
  '/video-lessons': 'content_video_group',
  '/video': 'content_video',
  '/program-exercise': 'content_program_exercise',
  '/suggested-program': 'content_program',
  '/health-program': MedicalConversationPartSuggestionType.HealthProgramEnrollment,
} as const

interface Ways {
  navigateToSpace(space: { spaceSlug: string } | { spaceId: string }): void
  navigateToArticle(article: { articleId: string; spaceId?: string }): void
  navigateToVideoExercise(video: { videoId: string; spaceSlug?: string }): void
  navigateToProgramExercise(exercise: { exerciseId: string; spaceSlug?: string }): void
  /** A page of a health programme. */
  onOpen(step: ProgramStep): void
}

/** The cards of the health contents, for `availableSuggestionCards`. */
export function contentCards(ways: Ways): SuggestionCards {
  const draw =
    (Card: ComponentType<Ways & Pick<SuggestionCardProps, 'suggestionMetadata'>>) =>
    ({ suggestionMetadata }: SuggestionCardProps) => (
      <Card {...ways} suggestionMetadata={suggestionMetadata} />
    )

  return {
    [linkCards['/space']]: draw(MedicalConversationSuggestionCardSpace),
    [linkCards['/article']]: draw(MedicalConversationSuggestionCardArticle),
    [linkCards['/video-lessons']]: draw(MedicalConversationSuggestionCardVideoGroup),
    [linkCards['/video']]: draw(MedicalConversationSuggestionCardVideoExercise),
    [linkCards['/program-exercise']]: draw(MedicalConversationSuggestionCardProgramExercise),
    [linkCards['/suggested-program']]: draw(MedicalConversationSuggestionCardProgram),
    [linkCards['/health-program']]: draw(MedicalConversationSuggestionCardProgramEnrollment),
  }
}
