import type {
  MedicalAdminAccessType,
  MedicalAdminLanguage,
  MedicalAdminSpecialty,
  MedicalConversationAuthor,
  MedicalConversationPartSuggestionType,
  MedicalConversationPartType,
  MedicalConversationSpecialty,
  MedicalConversationTopic,
} from './enums'

export interface MedicalConversationAttachment {
  id: string
  filename: string
  contentType?: string | null
  /** Encrypted end to end, for the member and the doctors' group. */
  isInternallyEncrypted?: boolean
}

/** A professional has sent the member on to another conversation. */
export interface MedicalConversationRedirection {
  /** "resolved": the member accepted first. "direct": it was opened at once. */
  status: 'resolved' | 'direct'
  openedMedicalConversationId?: string | null
  redirectedByMedicalAdminFirstName?: string | null
  redirectedByMedicalAdminLastName?: string | null
  redirectedByMedicalAdminIsDoctor?: boolean
  specialty?: MedicalConversationSpecialty
}

export interface MedicalAdminName {
  firstName?: string | null
  lastName?: string | null
  isDoctor?: boolean | null
  /** For the title of a doctor in Spanish. Not all records tell it. */
  gender?: string | null
}

/** The therapists that are proposed, or the query of the link that was recognised. */
export type SuggestionMetadata = { medicalAdminId: string }[] | Record<string, string>

/** One message or event of a conversation. */
export interface MedicalConversationPartData {
  id: string
  createdAt: string
  authorType: MedicalConversationAuthor
  /** The clinic user or the professional. */
  authorId?: string | null
  partType?: MedicalConversationPartType | null
  body?: string | null
  /** An envelope as JSON text. It wins over `body`. */
  internalEncryptedBody?: string | null
  attachments: MedicalConversationAttachment[]
  suggestionType?: MedicalConversationPartSuggestionType | null
  suggestionMetadata?: SuggestionMetadata | null
  redirection?: MedicalConversationRedirection | null
  deleted?: boolean
  deletedByMedicalAdmin?: MedicalAdminName | null
  /** On a part that verifies the assistant's answer, these name who verified it. */
  authorFirstName?: string | null
  authorLastName?: string | null
  medicalAdminIsDoctor?: boolean | null
}

export interface MedicalConversationData {
  id: string
  specialty: MedicalConversationSpecialty
  topic?: MedicalConversationTopic | null
  lastMessageTime?: string | null
  lastViewedByUser?: string | null
  hasBeenClosedByMedicalAdmin?: boolean
  hasPendingRating?: boolean
  /** Oldest first. */
  medicalConversationParts: MedicalConversationPartData[]
  /** Why the conversation was opened for the member. */
  trackingRef?: string | null
  /** The conversation's language, when it isn't the app's. */
  locale?: string | null
}

/** The member's profile at the clinic. Its id is the author's id of the member's own messages. */
export interface ClinicUser {
  id?: string
  firstName?: string | null
  lastName?: string | null
  gender?: string | null
  phone?: string | null
  properties?: { hasAccessToOrientation?: boolean }
}

/** A specialty without an entry isn't available. */
export interface ConversationSpecialtyAvailability {
  specialty: MedicalConversationSpecialty
  isAvailable: boolean
  returnDate?: string | null
}

export interface Subspecialty {
  slug: string
  name: string
}

/** A health professional of the clinic. */
export interface MedicalAdmin extends MedicalAdminName {
  id: string
  fullName?: string | null
  gender?: string | null
  medicalSpecialty: MedicalAdminSpecialty
  /** The first of them is shown in place of the specialty. */
  professions?: string[] | null
  avatarUri?: string | null
  datoAvatar?: { url?: string | null } | null
  accessTypes?: MedicalAdminAccessType[]
  languages?: MedicalAdminLanguage[]
  /** What a psychologist works on, in their own words. */
  specialties?: string[] | null
  /** The same from a fixed list, to filter by. */
  subspecialties?: Subspecialty[] | null
  therapyMethods?: string[] | null
  openConversationParams?: {
    specialty?: MedicalConversationSpecialty | null
    topic?: MedicalConversationTopic | null
  } | null
  defaultConversationSpecialty?: MedicalConversationSpecialty | null
  /** On these topics they write to a member first. */
  answersToProactiveConversationTopics?: MedicalConversationTopic[] | null
  booking?: { cachedNextAvailability?: string | null } | null
  therapistBookingTherapistId?: string | null
  isOnLeave?: boolean
  /** A deleted user has left for good. */
  user?: { isDeleted?: boolean } | null
}
