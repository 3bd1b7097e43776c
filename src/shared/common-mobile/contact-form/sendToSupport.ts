import type { NamedFile } from '@/platform/files'
import { url, type Id } from '@/api-sdk/core'
import { toParts } from '@/api-sdk/core/http/files'
import { createQueue } from '../papers/sending/queue/createQueue'
import type { HeldRequest } from '../papers/sending/queue/heldRequest'
import { requestRules, type NewRequest } from '../papers/sending/queue/requests'
import { MESSAGE } from './feature'

/** Messages wait in the list of the country's papers, which it leaves alone. The API never tells of a message again. */
export const messageQueue = createQueue<HeldRequest, never>({
  ...requestRules,
  fetchAnswers: async () => [],
  idOf: () => undefined,
  isAbout: () => false,
  hasContentOf: async () => false,
})

type Send = (request: NewRequest) => Promise<unknown>

const memberPath = (userId: Id) => url`/users/${userId}/send_async_message_to_intercom`.text
const VISITOR_PATH = '/users/send_visitor_email_to_intercom'

/** Whether the message is by this member, or by a visitor. */
export const isMessageOf = (userId: Id | undefined, { path }: HeldRequest) =>
  path === (userId ? memberPath(userId) : VISITOR_PATH)

const toMessage = (path: string, fields: HeldRequest['fields'], files: NamedFile[]) => ({
  kind: MESSAGE,
  path,
  fields,
  papers: toParts(files),
})

export const useSendAsyncMessageToIntercom =
  (send: Send) => (sent: { userId: Id; message: string; careContext: object; files: NamedFile[] }) => {
    const fields = { message_text: sent.message, context: JSON.stringify(sent.careContext) }
    return send(toMessage(memberPath(sent.userId), fields, sent.files))
  }

export const useSendVisitorEmailToIntercom =
  (send: Send) =>
  ({ files, ...fields }: { email: string; subject: string; message: string; files: NamedFile[] }) =>
    send({ ...toMessage(VISITOR_PATH, fields, files), isVisitors: true })
