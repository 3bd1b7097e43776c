// What administrators' web pages no longer tell somebody who has closed the message.
import { mutation, query, url, type Id } from '../../core'

export const useAdminDismissedMessagesQuery = query((userId: Id) => ({
  key: [{ userId }, 'adminDismissedMessages'],
  get: url`/users/${userId}/dismissed_messages`,
}))

export const useAddAdminDismissedMessageMutation = mutation({
  ifLost: 'again',
  send: ({ userId, type }: { userId: Id; type: string }, { api }) =>
    api.post(url`/users/${userId}/dismissed_messages`, { type }),
  refresh: 'all',
})
