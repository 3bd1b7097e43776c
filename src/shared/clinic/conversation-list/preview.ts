import { useEffect, useState } from 'react'
import {
  MedicalConversationAuthor,
  MedicalConversationPartSuggestionType,
  MedicalConversationPartType,
} from '@/api-sdk/clinic/enums'
import type { MedicalConversationAttachment, MedicalConversationPartData } from '@/api-sdk/clinic/records'
import { isUnknownKind, useReadBody } from '../messages/bodies'
import { deletionText, isDeleted } from '../messages/deletion'
import { MARKDOWN_LINK_PATTERN } from '../messages/linkPatterns'
import { getMedicalAdminNameFromConversationPart } from '../team/names'
import { useT, type ClinicT } from '../typed'

type Part = MedicalConversationPartData

const isImage = ({ contentType }: MedicalConversationAttachment) => contentType?.startsWith('image')

export function getPreviewVisual(part: Part) {
  if (isDeleted(part)) return undefined
  if (part.partType === MedicalConversationPartType.Suggestion) return 'LightBulb'
  const attachment = part.attachments.at(-1)
  return attachment && (isImage(attachment) ? 'Picture' : 'Document')
}

/** The words for a part that isn't shown by its own text. */
function describe(part: Part, t: ClinicT) {
  if (isDeleted(part)) return deletionText(part, t)
  const attachment = part.attachments.at(-1)
  if (attachment) {
    if (isImage(attachment)) return t('medicalChat:conversationList.picture')
    // The name that the app gives to a member's own file says nothing.
    const isOwn = part.authorType === MedicalConversationAuthor.User
    return isOwn ? t('medicalChat:attachment.yourDocument') : attachment.filename
  }

  switch (part.partType) {
    case MedicalConversationPartType.Suggestion:
      return part.suggestionType === MedicalConversationPartSuggestionType.HealthProgramEnrollment
        ? t('medicalChat:conversationList.healthProgramEnrollment')
        : t('medicalChat:conversationList.suggestion')
    case MedicalConversationPartType.Rating:
      return t('medicalChat:conversationList.rating')
    case MedicalConversationPartType.AiVerified:
      return `${t('medicalChat:conversation.verifiedBy')} ${getMedicalAdminNameFromConversationPart(part, t)}`
    default:
      return isUnknownKind(part) ? t('medicalChat:conversationList.suggestion') : undefined
  }
}

const asOneLine = (body: string) => body.replace(MARKDOWN_LINK_PATTERN, '$1').replace(/\s+/g, ' ')

/** One line on a conversation's newest part. Nothing until it is decrypted. */
export function usePreviewText(part: Part | undefined) {
  const t = useT()
  const readBody = useReadBody()
  const description = part && describe(part, t)
  const [read, setRead] = useState<{ id: string; text: string }>()

  useEffect(() => {
    if (!part || description !== undefined) return undefined
    let isWanted = true
    void readBody(part).then(({ body }) => {
      if (isWanted) setRead({ id: part.id, text: asOneLine(body) })
    })
    return () => void (isWanted = false)
  }, [part, description, readBody])

  return description ?? (read?.id === part?.id ? read?.text : undefined)
}
