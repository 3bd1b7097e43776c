import { MedicalConversationAuthor, MedicalConversationPartType } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin, MedicalConversationPartData } from '@/api-sdk/clinic/records'
import type { AvatarProps } from '@/design-system'
import { NUO_AVATAR, NUO_USER_ID } from '../assistant/nuo'
import { portraitUri } from '../portraitUri'
import { getMedicalAdminNameFromConversationPart } from '../team/names'
import type { ClinicT } from '../typed'
import type { ChatAuthor } from './ChatMessage'
import { KIVO_BOT } from './createKivoMessage'

const { User, Ai, Bot } = MedicalConversationAuthor

export const HEALTH_WORKER_AVATAR: AvatarProps = { emoji: '🧑‍⚕️', backgroundColor: 'blue50' }

export const nuoAsAuthor = (t: ClinicT): ChatAuthor => ({
  _id: NUO_USER_ID,
  authorType: Ai,
  name: t('medicalChat:conversation.nuo.name'),
  avatarProps: NUO_AVATAR,
})

function professional(part: MedicalConversationPartData, team: MedicalAdmin[], t: ClinicT): ChatAuthor {
  const imageURL = portraitUri(team.find(({ id }) => id === part.authorId))
  const name = getMedicalAdminNameFromConversationPart(part, t)
  return {
    _id: part.authorId ?? name,
    authorType: MedicalConversationAuthor.MedicalAdmin,
    name,
    avatarProps: imageURL ? { imageURL, backgroundColor: 'blue50' } : HEALTH_WORKER_AVATAR,
  }
}

export function authorOf(part: MedicalConversationPartData, team: MedicalAdmin[], t: ClinicT): ChatAuthor {
  // Whoever the server gives as its author, this kind of part names the professional who verified.
  if (part.partType === MedicalConversationPartType.AiVerified) return professional(part, team, t)
  if (part.authorType === User) return { _id: part.authorId ?? User, authorType: User }
  if (part.authorType === Ai) return nuoAsAuthor(t)
  return part.authorType === Bot ? KIVO_BOT : professional(part, team, t)
}
