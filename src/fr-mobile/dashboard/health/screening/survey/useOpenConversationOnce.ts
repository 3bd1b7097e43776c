import { useRef } from 'react'
import { SessionEndedError } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { useClinicConsent } from '@/shared/clinic/consent/useConsents'
import {
  useCreateProactiveConversationWithHealthProfessional,
  useGetHealthProfessionalForCategory,
} from './professionals'
import { SCORED_CATEGORIES } from './scoredCategories'
import type { ScoredCategoryId } from './types'

/** A professional writes to the member about a category, once in a run, however often it is answered anew. */
export function useOpenConversationOnce() {
  const { clinicConsent } = useClinicConsent()
  const getHealthProfessional = useGetHealthProfessionalForCategory()
  const createConversation = useCreateProactiveConversationWithHealthProfessional()
  const opened = useRef(new Set<string>())

  return (category: ScoredCategoryId) => {
    const { topic } = SCORED_CATEGORIES[category]
    const professional = getHealthProfessional(category)
    if (!clinicConsent || !professional || opened.current.has(topic)) return
    opened.current.add(topic)
    // It isn't tried again: when only the answer was lost, that would open a second conversation.
    createConversation(professional, category).catch((error: unknown) => {
      if (error instanceof SessionEndedError) return
      Logger.warn('Could not open a conversation after the screening', { error })
    })
  }
}
