import type { SuggestionMetadata } from '@/api-sdk/clinic/records'

/** The query of the link that a card stands for. */
export const readLink = (metadata: SuggestionMetadata | undefined): Partial<Record<string, string>> =>
  Array.isArray(metadata) ? {} : (metadata ?? {})
