import type { NamedFile } from '@/platform/files'
import { parseMimeType } from '@/foundation/files'
import { mutation, url, useApiQuery, useApiSdk, type Id, type Path, type Tools } from '../core'
import { thenCancellingFetches } from './conversations'
import type { MedicalConversationSpecialty, MedicalConversationTopic } from './enums'
import { wholeChat } from './keys'
import type { MedicalConversationData } from './records'

/** Gives the local address of the file as the server holds it, which is still in its envelope. */
export function useDownloadAttachmentQuery(id: string | undefined) {
  const { rawApi } = useApiSdk()
  const path = url`/clinic/medical_conversation_attachments/${id}`
  // The id may come from a text that anybody can type.
  const name = `Medical_Chat_Attachment_${id?.replace(/[^a-z\d-]/gi, '')}`
  return useApiQuery(
    ['useDownloadAttachmentQuery', { id }],
    () => rawApi.fileDownload(path, { bustCache: true }, name),
    // An attachment never changes, so no refresh fetches it again.
    { shape: 'string', enabled: !!id, saved: false, staleTime: 'static' },
  )
}

/** The address is that of the envelope; name and type are those of what it holds. */
interface AttachmentUpload extends NamedFile {
  /** It travels in clear. */
  body: string
}

/**
 * The clinic reads the file's name from the name of the field, unlike the rest of the API. It gives the message an id of its
 * own: whoever has lost the answer looks for the name before another try.
 */
function upload<Answer>(
  path: Path<Answer>,
  { fileUri, fileName, mimeType, body }: AttachmentUpload,
  tools: Tools,
  fields?: Record<string, string | undefined>,
) {
  const file = {
    fileUri,
    fileName: 'attachment',
    filePostDataName: fileName,
    mimeType: mimeType || parseMimeType(fileName),
  }
  return thenCancellingFetches(tools.rawApi.uploadFile(path, file, { body, ...fields }), tools)
}

export const useReplyWithAttachmentMedicalConversationMutation = mutation({
  ifLost: 'callerAsks',
  send: (sent: AttachmentUpload & { medicalConversationId: string }, tools) =>
    upload(url`/clinic/member_conversations/${sent.medicalConversationId}/reply`, sent, tools),
  refresh: wholeChat,
})

interface FirstUpload extends AttachmentUpload {
  specialty?: MedicalConversationSpecialty
  topic?: MedicalConversationTopic
}

export const useCreateWithAttachmentMedicalConversationMutation = mutation({
  ifLost: 'callerAsks',
  async send({ specialty, topic, ...sent }: FirstUpload, tools) {
    const path = url<{ id?: Id }>`/clinic/member_conversations/`
    const { id } = await upload(path, sent, tools, { specialty, topic })
    if (!id) throw new TypeError('The new conversation came without an id')
    return { id: String(id) }
  },
  refresh: wholeChat,
})

/**
 * Gives the id of the conversation that holds a file of this name, looking through all of them unless one is
 * given. It asks the server each time: a cached answer may be older than the upload.
 */
export const useFindAttachmentMutation = mutation({
  ifLost: 'again',
  async send(
    { fileName, medicalConversationId: id }: { fileName: string; medicalConversationId?: string },
    { api },
  ) {
    const conversations = id
      ? [await api.get(url<MedicalConversationData>`/clinic/member_conversations/${id}`)]
      : await api.get(url<MedicalConversationData[]>`/clinic/member_conversations/for_list`)
    const found = conversations.find(({ medicalConversationParts }) =>
      medicalConversationParts.some((part) => part.attachments?.some((file) => file.filename === fileName)),
    )
    return found && String(found.id)
  },
  refresh: wholeChat,
})
