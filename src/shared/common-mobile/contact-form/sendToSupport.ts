import { url, useRawApi, type Id } from '@/api-sdk/core'

export interface Attachment {
  uri: string
  name: string
  type?: string | null
}

/** Each part is named after its file, so a second "scan.pdf" needs another name to arrive too. */
function toParts(files: Attachment[]) {
  const taken = new Set<string>()
  return files.map(({ uri, name, type }) => {
    let fileName = name
    for (let copy = 2; taken.has(fileName); copy++) fileName = `${copy}-${name}`
    taken.add(fileName)
    return { fileUri: uri, fileName, mimeType: type, filePostDataName: fileName }
  })
}

export function useSendAsyncMessageToIntercom() {
  const api = useRawApi()
  return (sent: { userId: Id; message: string; careContext: object; files: Attachment[] }) =>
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
    files: Attachment[]
  }) => api.uploadFiles('/users/send_visitor_email_to_intercom', toParts(files), { email, subject, message })
}
