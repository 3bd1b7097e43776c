import { MedicalConversationAuthor, MedicalConversationPartType } from '@/api-sdk/clinic/enums'
import type { MedicalConversationPartData } from '@/api-sdk/clinic/records'
import type { AvatarProps } from '@/design-system'

/** What the live channel calls the assistant. */
export const NUO_USER_ID = 'doctor_ai'

export const NUO_AVATAR: AvatarProps = {
  tumbit: 'glasses',
  body: 'eggy',
  color: 'orange',
  backgroundColor: 'warning50',
}

/** What a doctor has verified is theirs. */
export const isByNuo = ({ authorType, partType }: MedicalConversationPartData) =>
  authorType === MedicalConversationAuthor.Ai && partType !== MedicalConversationPartType.AiVerified
