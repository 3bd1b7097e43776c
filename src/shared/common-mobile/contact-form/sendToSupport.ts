import type { NamedFile } from '@/platform/files'
import { url, useRawApi, type Id } from '@/api-sdk/core'
import { toParts } from '@/api-sdk/core/http/files'

export function useSendAsyncMessageToIntercom() {
  const api = useRawApi()
  return (sent: { userId: Id; message: string; careContext: object; files: NamedFile[] }) =>
    api.uploadFiles(url`/users/${sent.userId}/send_async_message_to_intercom`, toParts(sent.files), {
      message_text: sent.message,
      context: JSON.stringify(sent.careContext),
    })
}

export function useSendVisitorEmailToIntercom() {
  const api = useRawApi()
  return ({
    files,
    email,
    subject,
    message,
  }: {
    email: string
    subject: string
    message: string
    files: NamedFile[]
  }) => api.uploadFiles('/users/send_visitor_email_to_intercom', toParts(files), { email, subject, message })
}
