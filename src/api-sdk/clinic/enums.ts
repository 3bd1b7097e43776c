/**
 * Ties the clinic's named choices to the exact strings that are compared and exchanged with the
 * server. Each object is paired with a type of the same name that is derived from its values, so
 * an entry added to the object widens the type by itself. The types are gone at run time: the
 * shapes in professionals.ts ask only for a 'string', so code that reads an answer should expect
 * values that aren't listed here.
 */
export const MedicalConversationSpecialty = {
  GeneralMedicine: 'general_medicine',
  Psychology: 'psychology',
  Therapy: 'therapy',
  Physiotherapy: 'physiotherapy',
  Dietetics: 'dietetics',
  Childcare: 'childcare',
  Gynecology: 'gynecology',
  Pediatrics: 'pediatrics',
  Optician: 'optician',
} as const
/**
 * The union of the values, not of the keys: 'general_medicine' fits, 'GeneralMedicine' doesn't. It
 * depends on `as const`, without which it would widen to plain string.
 */
export type MedicalConversationSpecialty =
  (typeof MedicalConversationSpecialty)[keyof typeof MedicalConversationSpecialty]

/** A member writes to a psychologist under either. */
export const isPsychological = (specialty: string | undefined) =>
  specialty === MedicalConversationSpecialty.Psychology || specialty === MedicalConversationSpecialty.Therapy

/**
 * Not the same spelling as the specialties: a topic says 'child_care' where the specialty says
 * 'childcare'. 'general_medicine' is in both lists, so that one string fits either type.
 */
export const MedicalConversationTopic = {
  GeneralMedicine: 'general_medicine',
  MuscleJointPain: 'muscle_joint_pain',
  Nutrition: 'nutrition',
  Sleep: 'sleep',
  Stress: 'stress',
  ChildCare: 'child_care',
  WomanHealth: 'woman_health',
} as const
export type MedicalConversationTopic =
  (typeof MedicalConversationTopic)[keyof typeof MedicalConversationTopic]

/** The member, a health professional, the assistant, or the insurer’s bot. */
export const MedicalConversationAuthor = {
  User: 'user',
  MedicalAdmin: 'medical_admin',
  Ai: 'ai',
  Bot: 'bot',
} as const
export type MedicalConversationAuthor =
  (typeof MedicalConversationAuthor)[keyof typeof MedicalConversationAuthor]

/** A kind that isn’t listed is an ordinary message. */
export const MedicalConversationPartType = {
  Message: 'message',
  Suggestion: 'suggestion',
  Rating: 'rating',
  AiVerified: 'ai_verified',
} as const
/**
 * A switch over these four values still needs a default branch, since a part may also carry null,
 * no type at all or an unlisted kind.
 */
export type MedicalConversationPartType =
  (typeof MedicalConversationPartType)[keyof typeof MedicalConversationPartType]

/**
 * The two video entries are separate strings, so a comparison with one doesn't cover the other.
 */
export const MedicalConversationPartSuggestionType = {
  Therapist: 'therapist',
  TherapySession: 'therapy_session',
  OrientationCall: 'orientation_call',
  VideoConsultation: 'video_consultation',
  VideoConsultationLivi: 'video_consultation_livi',
  HealthProgramEnrollment: 'health_program_enrollment',
} as const
export type MedicalConversationPartSuggestionType =
  (typeof MedicalConversationPartSuggestionType)[keyof typeof MedicalConversationPartSuggestionType]

export const ProactiveMedicalConversationSource = {
  PreventionAssessment: 'prevention_assessment',
  HealthProgram: 'health_program',
} as const
export type ProactiveMedicalConversationSource =
  (typeof ProactiveMedicalConversationSource)[keyof typeof ProactiveMedicalConversationSource]

/** The medical team is listed in this order. The insurer’s own staff show as general practitioners. */
export const MedicalAdminSpecialty = {
  GeneralPractitioner: 'general_practitioner',
  Psychologist: 'psychologist',
  Dietitian: 'dietitian',
  Physiotherapist: 'physiotherapist',
  Optician: 'optician',
  KivoAdmin: 'kivo_admin',
} as const
/**
 * Names people, where MedicalConversationSpecialty names fields of care: 'psychologist' here,
 * 'psychology' there. Only 'optician' is in both, so one can't stand in for the other without a
 * mapping.
 */
export type MedicalAdminSpecialty = (typeof MedicalAdminSpecialty)[keyof typeof MedicalAdminSpecialty]

export const MedicalAdminAccessType = {
  Chat: 'chat',
  Video: 'video',
} as const
export type MedicalAdminAccessType = (typeof MedicalAdminAccessType)[keyof typeof MedicalAdminAccessType]

export const MedicalAdminLanguage = {
  English: 'en',
  French: 'fr',
  Dutch: 'nl',
  Spanish: 'es',
} as const
export type MedicalAdminLanguage = (typeof MedicalAdminLanguage)[keyof typeof MedicalAdminLanguage]

/**
 * With a single entry the type is just 'belgium'. The queries and the form take the country as
 * optional, so it is either this or left out.
 */
export const MedicalAdminCountry = {
  Belgium: 'belgium',
} as const
export type MedicalAdminCountry = (typeof MedicalAdminCountry)[keyof typeof MedicalAdminCountry]

/** The app on whose behalf the specialties’ availability is asked. */
export const SourceAppId = {
  KivoFr: 'kivo_fr',
  KivoBe: 'kivo_be',
  KivoEs: 'kivo_es',
} as const
/**
 * Part of the availability query's key as well as of its request, so each app has its own cached
 * answer.
 */
export type SourceAppId = (typeof SourceAppId)[keyof typeof SourceAppId]

/**
 * Holds the same four codes as MedicalAdminLanguage, so the compiler accepts either type for the
 * other. Only the key for 'es' differs: Spain here, Spanish there.
 */
export const DatoLocal = {
  English: 'en',
  French: 'fr',
  Dutch: 'nl',
  Spain: 'es',
} as const
export type DatoLocal = (typeof DatoLocal)[keyof typeof DatoLocal]
