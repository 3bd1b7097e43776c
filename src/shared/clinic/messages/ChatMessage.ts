import type { ReactElement } from 'react'
import type { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import type {
  MedicalConversationAttachment,
  MedicalConversationRedirection,
  SuggestionMetadata,
} from '@/api-sdk/clinic/records'
import type { AvatarProps } from '@/design-system'
import type { NamedFile } from '@/platform/files'

export interface ChatAuthor {
  /** The clinic user or the professional. */
  _id: string
  authorType: MedicalConversationAuthor
  name?: string
  avatarProps?: AvatarProps
}

/** One row of a conversation. Lists of them stand newest first. */
export interface ChatMessage {
  /** Words that are written here keep it on the server, which is how a retry is recognised. */
  _id: string
  text: string
  createdAt: Date
  user: ChatAuthor
  /** A centred line, not a bubble. */
  system?: boolean
  pending?: boolean
  /** It was not sent. */
  error?: boolean
  /** It is sent in place of `text`, and lies on the phone in its envelope for as long as the message waits. */
  file?: NamedFile
  received?: boolean
  deleted?: boolean
  /** `text` only says that the message could not be decrypted. */
  isUnreadable?: boolean
  attachment?: MedicalConversationAttachment
  redirection?: MedicalConversationRedirection
  /** Quoted under the message. */
  redirectionContext?: string
  /** The message is the rating card. */
  activateRatingLink?: boolean
  suggestionType?: string
  suggestionMetadata?: SuggestionMetadata
  displayNuoPresentation?: boolean
  /** The message is the line that says who verified the assistant's answers. */
  verifiedByMedicalAdminId?: string
  /** A system line that is drawn as it is. */
  content?: ReactElement
}
