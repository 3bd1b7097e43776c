import {
  useCreateWithAttachmentMedicalConversationMutation,
  useFindAttachmentMutation,
  useReplyWithAttachmentMedicalConversationMutation,
} from '@/api-sdk/clinic/attachments'
import type { NamedFile } from '@/platform/files'
import type { FirstMessages } from '../conversation/firstMessages'
import type { ConversationTarget } from '../routes'

/**
 * Gives the function that brings a file in its envelope to the doctors, and tells which conversation has it. A try that
 * failed may have arrived all the same, so the next one first looks for the file's name, which no other file has.
 */
export function useDeliverFile(
  { medicalConversationId, specialty, topic }: ConversationTarget,
  firstMessages: FirstMessages,
) {
  const { mutateAsync: reply } = useReplyWithAttachmentMedicalConversationMutation()
  const { mutateAsync: create } = useCreateWithAttachmentMedicalConversationMutation()
  const { mutateAsync: find } = useFindAttachmentMutation()

  return async (file: NamedFile, { isFirstTry = false } = {}) => {
    const arrivedIn = !isFirstTry && (await find({ fileName: file.fileName, medicalConversationId }))
    if (arrivedIn) return medicalConversationId ?? firstMessages.noteOpened(arrivedIn)

    const upload = { ...file, body: 'image' }
    const begin = async () => (await create({ ...upload, specialty, topic })).id
    return firstMessages.send(file.fileName, begin, (id) => reply({ ...upload, medicalConversationId: id }))
  }
}
