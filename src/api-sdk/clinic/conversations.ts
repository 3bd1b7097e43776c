import { Logger } from '@/foundation/logger'
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id, type Tools } from '../core'
import { deleteOnce } from '../core/deleteOnce'
import { orElse, shaped } from '../core/shape'
import type {
  MedicalConversationSpecialty,
  MedicalConversationTopic,
  ProactiveMedicalConversationSource,
} from './enums'
import * as keys from './keys'
import type { MedicalConversationData } from './records'

const conversation = {
  id: 'string',
  specialty: 'string',
  'lastMessageTime?': 'string',
  'lastViewedByUser?': 'string',
  medicalConversationParts: [
    {
      id: 'string',
      createdAt: 'string',
      authorType: 'string',
      'authorId?': 'string',
      'body?': 'string',
      'internalEncryptedBody?': 'string',
      attachments: orElse([{ id: 'string', filename: 'string', 'contentType?': 'string' }], []),
    },
  ],
} as const

// Conversations stay off the disk: the names of files, and some messages, come in clear.
export const useMedicalConversationQuery = query((medicalConversationId: Id) => ({
  key: [keys.MEDICAL_CHAT_QUERIES_KEY, 'useMedicalConversationQuery', medicalConversationId],
  get: url<MedicalConversationData>`/clinic/member_conversations/${medicalConversationId}`,
  shape: conversation,
  saved: false,
  onFailure: (error) => Logger.warn('Error while fetching medical conversation', { error }),
}))

export const useMedicalConversationsForListQuery = query(() => ({
  key: keys.MEDICAL_CONVERSATIONS_FOR_LIST_QUERY_CACHE_KEY,
  get: url<MedicalConversationData[]>`/clinic/member_conversations/for_list`,
  shape: [conversation],
  saved: false,
}))

export const useMedicalConversationsCountQuery = query(() => ({
  key: [keys.MEDICAL_CONVERSATIONS_COUNT_QUERY_KEY],
  get: url<{ count: number }>`/clinic/member_conversations/count`,
  shape: { count: 'number' },
  pick: ({ count }) => count,
  pickedShape: 'number',
}))

export const useMedicalConversationsNotSeenCountQuery = query(() => ({
  key: keys.MEDICAL_CONVERSATIONS_NOT_SEEN_COUNT_QUERY_CACHE_KEY,
  get: url<{ count: number }>`/clinic/member_conversations/not_seen`,
  shape: { count: 'number' },
  own: { staleTime: keys.MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME },
}))

/** For a write that adds a message: what is fetched while it runs can't hold that message. */
export const thenCancellingFetches = <Result>(request: Promise<Result>, { cache }: Tools) =>
  request.finally(() => keys.cancelChatFetches(cache))

interface Message {
  /** It becomes the part's id, so the server stores a message once however often it is sent. */
  messageId: string
  internalEncryptedBody: string
  automatedFromMedicalAdminId?: string
}

interface FirstMessage extends Message {
  specialty?: MedicalConversationSpecialty
  topic?: MedicalConversationTopic
  /** For the doctors alone. */
  internalEncryptedNote?: string
  assigneeId?: string
}

/** Gives the new conversation's id. */
export const useCreateMedicalConversationMutation = mutation({
  ifLost: 'again',
  async send(message: FirstMessage, { api }) {
    const { id } = await api.post<{ id?: Id }>('/clinic/member_conversations/', {
      specialty: message.specialty,
      topic: message.topic,
      part_id: message.messageId,
      internal_encrypted_body: message.internalEncryptedBody,
      internal_encrypted_note: message.internalEncryptedNote,
      assignee_id: message.assigneeId,
      automated_from_medical_admin_id: message.automatedFromMedicalAdminId,
    })
    if (!id) throw new TypeError('The new conversation came without an id')
    return String(id)
  },
  refresh: keys.wholeChat,
})

export const useReplyMedicalConversationMutation = mutation({
  ifLost: 'again',
  async send(message: Message & { medicalConversationId: string }, tools) {
    await keys.cancelChatFetches(tools.cache)
    const request = tools.api.post(url`/clinic/member_conversations/${message.medicalConversationId}/reply`, {
      internal_encrypted_body: message.internalEncryptedBody,
      part_id: message.messageId,
      automated_from_medical_admin_id: message.automatedFromMedicalAdminId,
    })
    return thenCancellingFetches(request, tools)
  },
  refresh: keys.wholeChat,
})

interface ProactiveConversation {
  source: ProactiveMedicalConversationSource
  medicalAdminId?: string
  specialty: MedicalConversationSpecialty
  topic?: MedicalConversationTopic
  trackingRef?: string
  starterMessages: string[]
  delayed?: boolean
}

/** A conversation that the app opens on the member's behalf, in which a professional writes first. */
export const useCreateProactiveMedicalConversationMutation = mutation({
  ifLost: 'unknown',
  send: ({ postData }: { postData: ProactiveConversation }, tools) =>
    thenCancellingFetches(
      tools.api.post<{ id: string }>(
        '/clinic/member_conversations/create_proactive_conversation',
        convertObjectKeysToSnakeCase(postData),
      ),
      tools,
    ).then((created) => shaped(created, { id: 'string' })),
  refresh: keys.wholeChat,
})

/** The open conversation itself isn't fetched again: that would mark it as viewed once more. */
export const usePatchMedicalConversationMutation = mutation({
  ifLost: 'again',
  send: (
    {
      medicalConversationId,
      postData,
    }: { medicalConversationId: string; postData: { last_viewed_by_user: string } },
    { api },
  ) => api.patch(url`/clinic/member_conversations/${medicalConversationId}`, postData),
  refresh: () => [
    keys.MEDICAL_CONVERSATIONS_FOR_LIST_QUERY_CACHE_KEY,
    keys.MEDICAL_CONVERSATIONS_NOT_SEEN_COUNT_QUERY_CACHE_KEY,
  ],
})

export const useMedicalConversationDelete = mutation({
  ifLost: 'settled',
  send(
    { medicalConversationId, onDeleted }: { medicalConversationId: string; onDeleted?: (id: string) => void },
    tools,
  ) {
    onDeleted?.(medicalConversationId)
    return deleteOnce(tools, url`/clinic/member_conversations/${medicalConversationId}`)
  },
  refresh: keys.wholeChat,
})

export const useMedicalConversationPartDelete = mutation({
  ifLost: 'settled',
  send: ({ medicalConversationPartId }: { medicalConversationPartId: string }, tools) =>
    deleteOnce(tools, url`/clinic/member_conversation_parts/${medicalConversationPartId}`),
  refresh: keys.wholeChat,
})

/** Gives the signature with which the live channel lets the member in. */
export const useMemberGetPusherAuth = mutation({
  ifLost: 'again',
  send: ({ socketId, channelName }: { socketId: string; channelName: string }, { api }) =>
    api.post<{ auth: string }>('/clinic/member_conversations/pusher_auth', {
      socket_id: socketId,
      channel_name: channelName,
    }),
})
