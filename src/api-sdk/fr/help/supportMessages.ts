import type { NamedFile } from '@/platform/files'
import { createForm, mutation, url, type ApiSdk, type Id, type Tools } from '../../core'
import { toParts } from '../../core/http/files'
import { numbered } from '../../core/sendAndCheck'
import { CONTACTS } from './openRequests'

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

const ifLost = {
  async compare({ emailType }: Message & { emailType?: string }, { api }: Tools) {
    const open = await api.get(CONTACTS)
    return emailType === 'CALLBACK'
      ? numbered(open.totalActiveCallbackRequests)
      : numbered(open.totalActiveConvosSync, open.totalActiveConvosAsync)
  },
  remembers: true,
} as const

export const useSendAsyncIntercomMessageMutation = mutation({
  send: sendAsyncIntercomMessage,
  ifLost,
  refresh: 'all',
})

/** Opens a conversation in the support chat. */
export const useSendSyncIntercomMessageMutation = mutation({
  send: async ({ userId, message, careContext = {}, files = [] }: Message, { rawApi }) =>
    rawApi.post<{ conversation_id?: string | null } | undefined>(
      url`/users/${userId}/send_sync_message_to_intercom`,
      await createForm([{ message, context: JSON.stringify(careContext) }, ...toParts(files)]),
    ),
  ifLost,
})

/** Tells support where the conversation that is about to begin comes from. */
export const useSendIntercomMessageContextMutation = mutation({
  ifLost: 'again',
  send: ({ userId, careContext }: Pick<Message, 'userId' | 'careContext'>, { api }) =>
    api.post(url`/users/${userId}/intercom_message_context`, { context: careContext }),
})
