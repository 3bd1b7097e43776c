import { supportDesk } from '../../common/support'
import type { Area } from '../../world'

const CAMILLE = 101
const HOTLINE = '01 99 00 12 34'

/** Who may be called back, and about what. */
const callbackReasons = new Map([
  [CAMILLE, ['reimbursement', 'hospitalization', 'other']],
  [140, ['reimbursement', 'other']],
])

/** Camille wrote last week. */
const earlierMessages = new Map([[CAMILLE, 1]])

/**
 * The ways to reach the care team. Nothing that it receives is ever settled, so each message, chat and request for a
 * call stays open. `POST /local/support/status` closes the office or the chat, or reports an overload.
 */
export const frContact: Area = (world) => {
  const { received, conversations } = world.state(supportDesk)

  world.api
    .get('/care_conversation_context/get_total_active_convos_by_user', (c) => {
      const { id } = world.member(c)
      const messages = received.filter(({ channel, userId }) => channel === 'form' && userId === id)
      const callbacks = messages.filter(({ emailType }) => emailType === 'CALLBACK').length
      return c.json({
        total_active_convos_sync: conversations.filter(({ owner }) => owner === String(id)).length,
        total_active_convos_async: messages.length - callbacks + (earlierMessages.get(id) ?? 0),
        total_active_callback_requests: callbacks,
      })
    })
    .get('/callback/member_eligibility', (c) => {
      const reasons = callbackReasons.get(world.member(c).id) ?? []
      return c.json({ is_eligibile: reasons.length > 0, eligibility_reasons: reasons })
    })
    .get('/users/:userId/phone_support', (c) => {
      const hasHotline = world.self(c).id === CAMILLE
      return c.json({ has_hotline_access: hasHotline, hotline_phone_number: hasHotline ? HOTLINE : null })
    })
}
