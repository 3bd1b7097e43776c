import { MedicalAdminSpecialty, MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin, MedicalAdminName, MedicalConversationPartData } from '@/api-sdk/clinic/records'
import { toCamelCase } from '@/api-sdk/core/caseConversion'
import { device } from '@/platform/device'
import type { Country } from '@/shared/common-mobile/country/countries'
import type { ClinicT } from '../typed'

const LONGEST_WORD = 10

export function getMedicalAdminName({ firstName, lastName, isDoctor, gender }: MedicalAdminName, t: ClinicT) {
  const name = isDoctor
    ? t('medicalChat:doctor', { firstName, lastName, context: readGender(gender) })
    : `${firstName ?? ''} ${lastName ?? ''}`
  return name.replace(/ +/g, ' ').trim()
}

type Author = Pick<MedicalConversationPartData, 'authorFirstName' | 'authorLastName' | 'medicalAdminIsDoctor'>

export const getMedicalAdminNameFromConversationPart = (part: Author, t: ClinicT) =>
  getMedicalAdminName(
    { firstName: part.authorFirstName, lastName: part.authorLastName, isDoctor: part.medicalAdminIsDoctor },
    t,
  )

/** "Dr Fabre", or the first name of who isn't a doctor. It fits under a portrait. */
export function getMedicalAdminShortName(
  { firstName, lastName, isDoctor, gender }: MedicalAdminName,
  t: ClinicT,
) {
  if (!isDoctor || !lastName) return firstName ?? ''
  const name = t('medicalChat:doctorShort', { lastName, context: readGender(gender) })
  return name.split(' ').some((word) => word.length > LONGEST_WORD) ? `${name.slice(0, LONGEST_WORD)}…` : name
}

const GENDERS: Partial<Record<string, 'F' | 'M'>> = { F: 'F', M: 'M', female: 'F', male: 'M' }

/** The clinic's records write a gender in either way. */
export const readGender = (gender: string | null | undefined) => GENDERS[gender ?? '']

type Trade = Pick<MedicalAdmin, 'medicalSpecialty' | 'gender' | 'professions'>

export function getMedicalAdminSpecialty({ medicalSpecialty, gender, professions }: Trade, t: ClinicT) {
  const profession = professions?.[0]
  if (profession) return profession.charAt(0).toUpperCase() + profession.slice(1)
  const { KivoAdmin, GeneralPractitioner } = MedicalAdminSpecialty
  const specialty = toCamelCase(medicalSpecialty === KivoAdmin ? GeneralPractitioner : medicalSpecialty)
  const form = readGender(gender) === 'F' ? 'female' : 'male'
  return (
    t.fromServer(`medicalChat:hpProfile.specialties.${specialty}.${form}`) ??
    t(`medicalChat:hpProfile.specialtyFallback.${form}`)
  )
}

/** "Médecine générale". A specialty that this version doesn't know is the medical team's. */
export const getConversationSpecialtyName = (specialty: string | null | undefined, t: ClinicT) =>
  t.fromServer(`medicalChat:specialties.${toCamelCase(specialty ?? '')}`) ??
  t('medicalChat:conversationIntro.specialtyProfileTitleFallback')

/** An Android emulator reaches the developer's machine under an address of its own. */
export function getAuthorDoctorPictureUri(uri: string | null | undefined) {
  const isOnEmulator = device.os === 'android' && device.isEmulator
  return (isOnEmulator ? uri?.replace('http://localhost', 'http://10.0.2.2') : uri) ?? undefined
}

interface Question {
  conversationSpecialty?: MedicalConversationSpecialty
  country: Country
  /** Who will answer, when that is known. */
  medicalAdminName?: string
  short?: boolean
}

/** Hours are told only where a country's doctors keep some. */
export function getTimeToAnswer(
  { conversationSpecialty, country, medicalAdminName, short }: Question,
  t: ClinicT,
) {
  const length = short ? 'short' : 'long'
  if (medicalAdminName && !short) return t('medicalChat:timeToAnswer.named', { medicalAdminName })
  const hours =
    conversationSpecialty === MedicalConversationSpecialty.GeneralMedicine &&
    t.fromServer(`medicalChat:timeToAnswer.generalPractitioner.${country}.${length}`)
  return hours || t(`medicalChat:timeToAnswer.healthProfessional.${length}`)
}
