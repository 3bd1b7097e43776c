import { useRef } from 'react'
import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { isApiError, useApiSdk } from '@/api-sdk/core'
import { TRACKING_REF, useCreateProactiveConversationWithHealthProfessional } from '../survey/professionals'
import { SCORED_CATEGORIES } from '../survey/scoredCategories'
import type { ScoredCategoryId } from '../survey/types'

/** So long after its creation, a conversation may still be missing in the list. */
const DELAY_MS = 60_000

/**
 * Gives the function after which a professional writes to the member about a category. One conversation is enough:
 * it may be there from another time, or from a try that has lost only its answer.
 */
export function useMeetProfessional() {
  const sdk = useApiSdk()
  const createConversation = useCreateProactiveConversationWithHealthProfessional()
  const lostAt = useRef(-Infinity)

  return async (professional: MedicalAdmin, category: ScoredCategoryId) => {
    const { topic } = SCORED_CATEGORIES[category]
    const conversations = await useMedicalConversationsForListQuery.fetch(sdk)
    const isOpen = conversations.some(
      (one) => one.topic === topic && one.trackingRef === TRACKING_REF && !one.hasBeenClosedByMedicalAdmin,
    )
    if (isOpen) return
    if (Date.now() < lostAt.current + DELAY_MS) throw new Error('A conversation may be on its way')
    try {
      await createConversation(professional, category)
    } catch (error) {
      if (!isApiError(error)) lostAt.current = Date.now()
      throw error
    }
  }
}
