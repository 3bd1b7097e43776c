import { MedicalConversationAuthor, MedicalConversationPartType } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin, MedicalConversationPartData } from '@/api-sdk/clinic/records'
import { datetimeFromString } from '@/foundation/dates'
import { deserializeAttachmentInfo, serializeAttachmentInfo } from '../attachments/attachmentText'
import type { ClinicT } from '../typed'
import { authorOf } from './authors'
import { isUnknownKind, type DecryptedBody } from './bodies'
import type { ChatMessage } from './ChatMessage'
import { deletionText, isDeleted } from './deletion'

type Part = MedicalConversationPartData

const { Rating, AiVerified } = MedicalConversationPartType

function attachmentNamedBy(text: string) {
  const { id, filename, isInternallyEncrypted } = deserializeAttachmentInfo(text)
  return id && filename ? { id, filename, isInternallyEncrypted } : undefined
}

function contentOf(part: Part, { body, error }: DecryptedBody, t: ClinicT): Partial<ChatMessage> {
  if (isDeleted(part)) return { text: deletionText(part, t), deleted: true }
  if (part.partType === AiVerified)
    return { system: true, verifiedByMedicalAdminId: part.authorId ?? undefined }
  if (part.partType === Rating) {
    return {
      text: (!error && body) || t('medicalChat:conversation.ratingQuestion'),
      activateRatingLink: true,
    }
  }
  const attachment = part.attachments.at(-1)
  if (attachment) {
    const text = serializeAttachmentInfo({
      ...attachment,
      isInternallyEncrypted: !!attachment.isInternallyEncrypted,
    })
    return { text, attachment }
  }
  if (isUnknownKind(part)) return { suggestionType: String(part.partType) }
  return {
    text: body,
    isUnreadable: Boolean(error),
    attachment: attachmentNamedBy(body),
    redirection: part.redirection ?? undefined,
    suggestionType: part.suggestionType ?? undefined,
    suggestionMetadata: part.suggestionMetadata ?? undefined,
  }
}

export function partToMessage(
  part: Part,
  body: DecryptedBody,
  team: MedicalAdmin[],
  t: ClinicT,
): ChatMessage {
  return {
    _id: part.id,
    text: '',
    createdAt: datetimeFromString(part.createdAt),
    user: authorOf(part, team, t),
    received: part.authorType === MedicalConversationAuthor.User && !isDeleted(part),
    ...contentOf(part, body, t),
  }
}
