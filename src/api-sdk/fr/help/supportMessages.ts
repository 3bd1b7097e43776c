import type { NamedFile } from '@/platform/files'
import { createForm, mutation, url, type ApiSdk, type Id } from '../../core'
import { toParts } from '../../core/http/files'

interface Message {
  userId: Id
  message: string
  files?: NamedFile[]
  /** Where the contact comes from, in the server's own words. */
  careContext?: Record<string, unknown>
}

/** Support answers it by e-mail, or as `emailType` says. */
export const sendAsyncIntercomMessage = async (
  { userId, message, emailType, files = [], careContext }: Message & { emailType: string },
  { rawApi }: Pick<ApiSdk, 'rawApi'>,
) =>
  rawApi.post(
    url`/users/${userId}/send_async_message_to_intercom`,
    await createForm([
      { message_text: message, email_type: emailType },
      ...toParts(files),
      { context: careContext && JSON.stringify(careContext) },
    ]),
  )

export const useSendAsyncIntercomMessageMutation = mutation({
  ifLost: 'settled',
  send: sendAsyncIntercomMessage,
  refresh: 'all',
})

/** Opens a conversation in the support chat. */
export const useSendSyncIntercomMessageMutation = mutation({
  ifLost: 'settled',
  send: async ({ userId, message, careContext = {}, files = [] }: Message, { rawApi }) =>
    rawApi.post<{ conversation_id?: string | null }>(
      url`/users/${userId}/send_sync_message_to_intercom`,
      await createForm([{ message, context: JSON.stringify(careContext) }, ...toParts(files)]),
    ),
})

/** Tells support where the conversation that is about to begin comes from. */
export const useSendIntercomMessageContextMutation = mutation({
  ifLost: 'again',
  send: ({ userId, careContext }: Pick<Message, 'userId' | 'careContext'>, { api }) =>
    api.post(url`/users/${userId}/intercom_message_context`, { context: careContext }),
})
