import { z } from 'zod'
import { MedicalConversationAuthor } from '../../../src/api-sdk/clinic/enums'
import { answer, body, refuse } from '../../http'
import type { Area } from '../../world'
import { byPatient, clinicConversations } from './conversations'
import { assistantKeys, openAsAssistant } from './envelopes'
import { clinicStaff } from './staff'

const call = z.strictObject({
  medical_conversation_id: z.string(),
  messages: z.array(
    z.strictObject({
      author: z.enum(MedicalConversationAuthor),
      medical_conversation_part_id: z.string(),
      message_encrypted: z.string(),
    }),
  ),
  continue_with_nuo: z.boolean(),
  continue_with_nuo_text: z.string().min(1),
})

/** The assistant has a key of its own: it reads only what the member hands over with a "yes". */
export const assistant: Area = (world) => {
  const conversations = world.state(clinicConversations)
  const staff = world.state(clinicStaff)

  world.api.get('/clinic/ai_public_key', async (c) => {
    world.member(c)
    return answer({ publicKey: (await assistantKeys()).pem })
  })

  world.api.post('/clinic/member_conversations/call_nuo', async (c) => {
    world.member(c)
    const asked = await body(c, call)
    const conversation = conversations.mine(c, asked.medical_conversation_id)
    if (!conversation.patient.hasConsented()) refuse(403, 403, 'CLINIC_CONSENT_MISSING')
    const question = conversation.parts.at(-1)
    const texts = await Promise.all(asked.messages.map((one) => openAsAssistant(one.message_encrypted)))
    const choice = await staff.written(
      conversation,
      byPatient(conversation.patient),
      asked.continue_with_nuo_text,
    )

    // The app repeats a call that seems to have failed, and a question takes one answer. The other call
    // may have been answered while this one's envelopes were opened.
    if (question?.authorType !== 'ai' || question !== conversation.parts.at(-1)) return answer({})
    conversations.add(conversation, choice)
    conversation.isWithAssistant = asked.continue_with_nuo
    if (asked.continue_with_nuo) conversation.readByAssistant = texts
    await (asked.continue_with_nuo ? staff.respondAsAssistant : staff.respond)(conversation)
    return answer({})
  })
}
