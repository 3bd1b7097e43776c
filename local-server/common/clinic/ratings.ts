/*
 * Takes a member's answers about a consultation and stores them on the conversation. The request
 * names a rating card among the conversation's parts; the handler checks the answers, looks for an
 * earlier rating of that card, then swaps the card for an entry in ratings.
 */
import { z } from 'zod'
import * as answers from '../../../src/api-sdk/clinic/ratingAnswers'
import { answer, body, refuse } from '../../http'
import type { Area } from '../../world'
import { clinicConversations } from './conversations'

const detail = z.string().optional()

const rating = z.strictObject({
  medical_conversation_part_id: z.string(),
  rating: z.int().min(0).max(4),
  low_satisfaction_detail: detail,
  help_answer: z.enum(['yes_completely', 'yes_partly', 'no']).optional(),
  help_answer_detail: detail,
  clarity_answer: z.enum(answers.MedicalConversationRatingClarityAnswer).optional(),
  trust_answer: z.enum(answers.MedicalConversationRatingTrustAnswer).optional(),
  empathy_answer: z.enum(answers.MedicalConversationRatingEmpathyAnswer).optional(),
  efficacy_answer: z.enum(answers.MedicalConversationRatingEfficacyAnswer).optional(),
  efficacy_answer_detail: detail,
  alternative_answer: z
    .enum([
      'nothing',
      'on_my_own',
      'ask_pharmacy',
      'ask_chatgpt',
      'consult_doctor',
      'teleconsult',
      'emergency_room',
      'other',
    ])
    .optional(),
  alternative_answer_detail: detail,
  follow_up_answer: z
    .enum(['helpful_very_much', 'helpful_partly', 'not_helpful_so_much', 'not_helpful_at_all'])
    .optional(),
  follow_up_answer_detail: detail,
})

export type Rating = z.infer<typeof rating>

/** A rating takes its card away. Sent again, it changes nothing. */
export const ratings: Area = (world) => {
  const conversations = world.state(clinicConversations)

  world.api.post('/clinic/member_conversations/:id/rate_v2', async (c) => {
    const conversation = conversations.mine(c)
    const given = await body(c, rating)
    const cardId = given.medical_conversation_part_id
    // This has to come before the card is looked for: the first rating removed the card, so a
    // repeat would otherwise end in a 400. From here on nothing awaits, so two copies sent
    // together can't both be stored.
    if (conversation.ratings.some((one) => one.medical_conversation_part_id === cardId)) return answer({})

    const card = conversation.parts.findIndex(({ id, partType }) => id === cardId && partType === 'rating')
    // Without this stop, splice(-1, 1) would remove the conversation's last part.
    if (card < 0) refuse(400, 400, 'NO_SUCH_RATING_CARD')
    conversation.parts.splice(card, 1)
    conversation.ratings.push(given)
    return answer({}, 201)
  })
}
