import { MedicalConversationSuggestionCardSpace } from '@/features/spaces/cards/chat/MedicalConversationSuggestionCardSpace'
import { MedicalConversationSuggestionCardVideoExercise } from '@/features/spaces/cards/chat/MedicalConversationSuggestionCardVideoExercise'
import type { SuggestionCards } from '@/shared/clinic/messages/listProps'

/** From the path of a link in a professional's message to the card that takes its place. */
export const linkCards = { '/space': 'content_space', '/video': 'content_video' } as const

interface Ways {
  navigateToSpace(space: { spaceSlug: string }): void
  navigateToVideoExercise(video: { videoId: string; spaceSlug?: string }): void
}

/** The cards of the health contents, for `availableSuggestionCards`. */
export const contentCards = ({ navigateToSpace, navigateToVideoExercise }: Ways): SuggestionCards => ({
  [linkCards['/space']]: ({ suggestionMetadata }) => (
    <MedicalConversationSuggestionCardSpace {...{ suggestionMetadata, navigateToSpace }} />
  ),
  [linkCards['/video']]: ({ suggestionMetadata }) => (
    <MedicalConversationSuggestionCardVideoExercise {...{ suggestionMetadata, navigateToVideoExercise }} />
  ),
})
