/*
 * Makes the seven professionals of the local clinic and puts the French words of their profiles
 * into other languages. Each entry of `sampleTeam` goes through `professional`, which fills in
 * what the entry leaves out. `clinicTeam` in team.ts keeps the resulting list and reads its order
 * and its `openConversationParams` to choose who answers. The list stays in French: `inLanguage`
 * makes translated copies while a record is being answered.
 */
import type { MedicalAdmin } from '../../../src/api-sdk/clinic/records'
import { day } from '../../http'
import { atClinic } from './booking/clock'

/**
 * `takesBookingsFrom` is an addition to the API's record. `toRecord` in team.ts overwrites it with
 * undefined and gives `booking` instead.
 */
export interface Professional extends MedicalAdmin {
  /** In milliseconds. Without it, the diary has no slot. */
  takesBookingsFrom?: number
}

/**
 * These two have no default in `professional`, so the compiler asks for them in each entry.
 */
type Traits = Partial<Professional> & Pick<Professional, 'gender' | 'medicalSpecialty'>

/**
 * The traits are spread last, so they win over the defaults: Salomé Vidal has `accessTypes` of
 * `['video']` only.
 */
export function professional(id: string, fullName: string, traits: Traits): Professional {
  // Expects one first and one last name with a single space between them.
  const [firstName, lastName] = fullName.split(' ')
  // The default specialty follows the one that opens a conversation: 'ma-2' gets 'physiotherapy'.
  // 'ma-3' has no such params and names 'psychology' itself.
  return {
    id,
    firstName,
    lastName,
    fullName,
    isDoctor: false,
    professions: [],
    languages: ['fr'],
    accessTypes: ['chat'],
    openConversationParams: null,
    defaultConversationSpecialty: traits.openConversationParams?.specialty,
    specialties: null,
    answersToProactiveConversationTopics: [],
    isOnLeave: false,
    user: { isDeleted: false },
    ...traits,
  }
}

/**
 * The order counts. `onDuty` in team.ts takes the first match and falls back on the first entry,
 * so the general practitioner must stay at the top. It is a function so that the booking times are
 * worked out at each call.
 */
export const sampleTeam = () => [
  professional('ma-1', 'Agnès Fabre', {
    gender: 'female',
    isDoctor: true,
    medicalSpecialty: 'general_practitioner',
    languages: ['fr', 'nl', 'en'],
    accessTypes: ['video', 'chat'],
    openConversationParams: { specialty: 'general_medicine', topic: 'general_medicine' },
    therapistBookingTherapistId: 't1',
    takesBookingsFrom: atClinic(day(), '18:00'),
  }),
  professional('ma-2', 'Noé Garnier', {
    gender: 'male',
    medicalSpecialty: 'physiotherapist',
    accessTypes: ['video', 'chat'],
    openConversationParams: { specialty: 'physiotherapy', topic: 'muscle_joint_pain' },
    answersToProactiveConversationTopics: ['muscle_joint_pain'],
    therapistBookingTherapistId: 't2',
  }),
  professional('ma-3', 'Salomé Vidal', {
    gender: 'female',
    medicalSpecialty: 'psychologist',
    languages: ['fr', 'en'],
    accessTypes: ['video'],
    defaultConversationSpecialty: 'psychology',
    specialties: ['Anxiété', 'Sommeil'],
    subspecialties: [{ slug: 'anxiety', name: 'Anxiété' }],
    therapyMethods: ['TCC'],
    answersToProactiveConversationTopics: ['stress', 'sleep'],
    therapistBookingTherapistId: 't3',
    takesBookingsFrom: atClinic(day(2), '14:00'),
  }),
  professional('ma-4', 'Marc Roussel', {
    gender: 'male',
    medicalSpecialty: 'psychologist',
    languages: ['fr', 'es'],
    accessTypes: ['video', 'chat'],
    openConversationParams: { specialty: 'psychology', topic: 'stress' },
    specialties: ['Couple'],
    subspecialties: [{ slug: 'couple', name: 'Couple' }],
    therapyMethods: ['Systémique'],
    therapistBookingTherapistId: 't4',
    takesBookingsFrom: atClinic(day(9), '14:00'),
  }),
  professional('ma-5', 'Lina Morel', {
    gender: 'female',
    medicalSpecialty: 'dietitian',
    openConversationParams: { specialty: 'dietetics', topic: 'nutrition' },
    answersToProactiveConversationTopics: ['nutrition'],
  }),
  professional('ma-6', 'Maëlle Roy', {
    gender: 'female',
    medicalSpecialty: 'kivo_admin',
    professions: ['sage-femme'],
    openConversationParams: { specialty: 'childcare', topic: 'child_care' },
    answersToProactiveConversationTopics: ['child_care', 'woman_health'],
  }),
  professional('ma-7', 'Idris Bellon', {
    gender: 'male',
    medicalSpecialty: 'optician',
    languages: ['fr', 'en'],
    openConversationParams: { specialty: 'optician' },
  }),
]

/**
 * The keys are the French words exactly as `sampleTeam` writes them, so a word changed there must
 * change here too.
 */
const TRANSLATIONS: Record<string, Record<string, string>> = {
  es: {
    Anxiété: 'Ansiedad',
    Sommeil: 'Sueño',
    Couple: 'Pareja',
    Systémique: 'Sistémica',
    'sage-femme': 'matrona',
  },
  en: {
    Anxiété: 'Anxiety',
    Sommeil: 'Sleep',
    Couple: 'Couples',
    TCC: 'CBT',
    Systémique: 'Systemic',
    'sage-femme': 'midwife',
  },
  nl: {
    Anxiété: 'Angst',
    Sommeil: 'Slaap',
    Couple: 'Relaties',
    TCC: 'CGT',
    Systémique: 'Systemisch',
    'sage-femme': 'vroedvrouw',
  },
}

/** The words of a profile that the app shows as they come. */
export function inLanguage(
  language: string | undefined,
  { professions, specialties, subspecialties, therapyMethods }: Professional,
) {
  // A language without a table, or a word missing from it, gives the word back: 'TCC' becomes
  // 'CGT' for 'nl' but stays 'TCC' for 'es'.
  const translate = (words: string) => TRANSLATIONS[language ?? '']?.[words] ?? words
  // `specialties` may be null and stays null, while the optional lists stay undefined. A
  // subspecialty keeps its `slug`, and only the name is translated.
  return {
    professions: professions?.map(translate),
    specialties: specialties && specialties.map(translate),
    subspecialties: subspecialties?.map((one) => ({ ...one, name: translate(one.name) })),
    therapyMethods: therapyMethods?.map(translate),
  }
}
