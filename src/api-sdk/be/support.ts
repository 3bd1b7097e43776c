import { mutation, url, type Id } from '../core'

/** What a question to support is about, in the server's own keys: `{ document_id: 3202 }`. */
export type CareContext = Record<string, unknown>

export const useSendIntercomMessageContextMutation = mutation({
  ifLost: 'again',
  send: ({ userId, careContext }: { userId: Id | null | undefined; careContext: CareContext }, { api }) =>
    api.post(url`/users/${userId}/intercom_message_context`, { context: careContext }),
})
