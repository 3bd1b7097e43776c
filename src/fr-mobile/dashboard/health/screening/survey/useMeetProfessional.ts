import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import type { MedicalConversationTopic } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin, MedicalConversationData } from '@/api-sdk/clinic/records'
import { isRefusal, useApiSdk } from '@/api-sdk/core'
import { onSignOut } from '@/foundation/signOut'
import { TRACKING_REF, useCreateProactiveConversationWithHealthProfessional } from './professionals'
import { SCORED_CATEGORIES } from './scoredCategories'
import type { ScoredCategoryId } from './types'

/** So long after its creation, a conversation is still missing in the list. */
const DELAY_MS = 60_000

interface Request {
  outcome: Promise<unknown>
  /** Until then its outcome is all that is known. */
  until: number
}

/** One from an earlier screening may still be open: then nobody writes anew. */
export const findOpenTalk = (conversations: readonly MedicalConversationData[], category: ScoredCategoryId) =>
  conversations.find(
    (one) =>
      one.topic === SCORED_CATEGORIES[category].topic &&
      one.trackingRef === TRACKING_REF &&
      !one.hasBeenClosedByMedicalAdmin,
  )

const requests = new Map<MedicalConversationTopic, Request>()
onSignOut(() => requests.clear())

/**
 * Gives the function after which a professional writes to the member about a category. One conversation is enough: it
 * may be there from another time, or from a try that has lost only its answer.
 */
export function useMeetProfessional() {
  const sdk = useApiSdk()
  const createConversation = useCreateProactiveConversationWithHealthProfessional()

  return async (professional: MedicalAdmin, category: ScoredCategoryId) => {
    const { topic } = SCORED_CATEGORIES[category]
    if (findOpenTalk(await useMedicalConversationsForListQuery.fetch(sdk), category)) return
    const latest = requests.get(topic)
    if (latest && Date.now() < latest.until) return void (await latest.outcome)

    const request: Request = { outcome: createConversation(professional, category), until: Infinity }
    requests.set(topic, request)
    // A refusal has opened nothing, so the member may try again at once.
    const settle = (error?: unknown) => void (request.until = isRefusal(error) ? 0 : Date.now() + DELAY_MS)
    request.outcome.then(() => settle(), settle)
    await request.outcome
  }
}
