// The form with which the clinic's administrators create or edit a health professional.
import type { NamedFile } from '@/platform/files'
import { createForm } from '../../core'
import { toSnakeCase } from '../../core/caseConversion'
import type {
  MedicalAdminAccessType,
  MedicalAdminCountry,
  MedicalAdminLanguage,
  MedicalAdminSpecialty,
  MedicalConversationTopic,
} from '../enums'

/**
 * A field added here isn't sent until its name is also in CREATED, and in EDITED if it can be
 * changed later. The compiler checks that the listed names exist, not that the lists are complete.
 */
export interface NewProfessional {
  firstname: string
  lastname: string
  proEmail: string
  gender: string
  medicalSpecialty: MedicalAdminSpecialty
  appsDisplayedIn: string[]
  hasAccessToAppIds: string[]
  accessTypes?: MedicalAdminAccessType[]
  answersToProactiveConversationTopics: MedicalConversationTopic[]
  description?: string
  formations?: unknown[]
  therapistBookingTherapistId?: string
  /** The editors' record of them. */
  datoId?: string
  slackId?: string
  country?: MedicalAdminCountry
  languages?: MedicalAdminLanguage[]
  profilePicture?: NamedFile
  signatureUrl?: string
  phone?: string
  iban?: string
  address?: string
  registrationNumber?: string
  medicalIdentifier?: string
  contractGoogleDriveFolderId?: string
  invoiceGoogleDriveFolderId?: string
  chatGoogleCalendarId?: string
}

/** Days as "yyyy-mm-dd". */
export interface ProfessionalChange extends Partial<Omit<NewProfessional, 'proEmail'>> {
  onLeaveStartDate?: string
  onLeaveEndDate?: string
}

/**
 * Wide enough for the names of both lists: `proEmail` comes only from a new record, the leave days
 * only from a change.
 */
type Fields = Partial<NewProfessional> & ProfessionalChange

const CREATED: readonly (keyof NewProfessional)[] = [
  'firstname',
  'lastname',
  'proEmail',
  'gender',
  'medicalSpecialty',
  'appsDisplayedIn',
  'hasAccessToAppIds',
  'accessTypes',
  'answersToProactiveConversationTopics',
  'description',
  'formations',
  'therapistBookingTherapistId',
  'datoId',
  'slackId',
  'country',
  'languages',
  'profilePicture',
  'signatureUrl',
  'phone',
  'iban',
  'address',
  'registrationNumber',
  'medicalIdentifier',
  'contractGoogleDriveFolderId',
  'invoiceGoogleDriveFolderId',
  'chatGoogleCalendarId',
]

/**
 * Has the leave days, which a new record lacks, and no `proEmail`, which ProfessionalChange omits.
 */
const EDITED: readonly (keyof ProfessionalChange)[] = [
  'medicalSpecialty',
  'description',
  'formations',
  'accessTypes',
  'hasAccessToAppIds',
  'appsDisplayedIn',
  'answersToProactiveConversationTopics',
  'therapistBookingTherapistId',
  'datoId',
  'slackId',
  'country',
  'languages',
  'profilePicture',
  'onLeaveStartDate',
  'onLeaveEndDate',
  'firstname',
  'lastname',
  'gender',
  'phone',
  'iban',
  'address',
  'registrationNumber',
  'medicalIdentifier',
  'contractGoogleDriveFolderId',
  'invoiceGoogleDriveFolderId',
  'signatureUrl',
  'chatGoogleCalendarId',
]

/** An empty text clears the field in an edit. A new record has nothing to clear, so these stay out of it. */
const LEFT_OUT_WHEN_EMPTY: readonly (keyof Fields)[] = [
  'description',
  'therapistBookingTherapistId',
  'datoId',
  'slackId',
  'country',
  'signatureUrl',
]

/**
 * Makes one entry for each name, in the order of the list. The picture is taken out of the other
 * fields first because it goes in as a file, not as a value.
 */
const formOf = (names: readonly (keyof Fields)[], { profilePicture, ...fields }: Fields) =>
  createForm(
    names.map((name) => {
      const field = toSnakeCase(name)
      // Without a picture the entry is an empty object, which names no field.
      if (name === 'profilePicture')
        return profilePicture ? { ...profilePicture, filePostDataName: field } : {}
      const value = fields[name]
      // A list travels as JSON text in a single field: ['en', 'fr'] becomes '["en","fr"]', and an
      // emptied list is still sent, as '[]'. Other values, undefined included, are handed to
      // createForm as they are.
      return { [field]: Array.isArray(value) ? JSON.stringify(value) : value }
    }),
  )

/**
 * Drops a name only if its value is "" and it is in LEFT_OUT_WHEN_EMPTY: an empty `description` is
 * left out, while an empty `phone` stays in as "".
 */
export const formOfNew = (professional: NewProfessional) =>
  formOf(
    CREATED.filter((name) => professional[name] !== '' || !LEFT_OUT_WHEN_EMPTY.includes(name)),
    professional,
  )

/**
 * Passes on the whole of EDITED unfiltered, so a `slackId` of "" reaches the form as `slack_id`
 * with "".
 */
export const formOfChange = (change: ProfessionalChange) => formOf(EDITED, change)
