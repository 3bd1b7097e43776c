import type { ReactNode } from 'react'
import type { SuggestionMetadata } from '@/api-sdk/clinic/records'
import type { ChatMessage } from './ChatMessage'

export interface SuggestionCardProps {
  medicalConversationPartId: string
  suggestionType: string
  suggestionMetadata?: SuggestionMetadata
}

export type DrawSuggestionCard = (suggestion: SuggestionCardProps) => ReactNode
/** By the type of the suggestion. */
export type SuggestionCards = Partial<Record<string, DrawSuggestionCard>>

/** What a press in the list leads to. */
export interface MessageActions {
  onPressMessage(message: ChatMessage): void
  /** The rating goes from 0, the angriest face, to 4. */
  onSurveyChoiceClick(rating: number, medicalConversationPartId: string): void
  onPressOpenedRedirection?(medicalConversationId: string): void
  /** Without it, a professional's avatar and name don't react. */
  onOpenProfile?(medicalAdminId: string): void
  onOpenNuo(): void
}
