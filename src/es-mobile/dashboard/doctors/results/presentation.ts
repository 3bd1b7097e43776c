/*
 * Builds the names, addresses and emoji under which doctors and clinics are shown. A name passes
 * through three layers: the first puts given names before surnames or falls back to the clinic,
 * the second adds a title where a specialty calls for one, and the hook supplies translated titles
 * and a last fallback. The hook takes search results and doctors from bookings alike, by giving
 * the latter the fields of the former.
 */
import type { DoctorGender, DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { useT } from '../../../typed'

/** The practitioners of these specialties are addressed as doctors. */
const SPECIALTIES_WITH_DOCTOR_PREFIX = `
  01000 02000 03000 05000 06000 07000 08000 08001 08002 09000 09001 09002 09003 09004 10000 11000 12000 13000
  14000 15000 16000 17000 17001 17002 17004 17005 17006 17007 17008 17009 17010 17011 17012 17013 17014 18000
  20000 21000 22000 23000 24000 25000 25001 26000 27000 27001 28000 29000 29001 30000 31000 31001 31002 31100
  32000 33000 33097 34000 35000 36000 36097 37000 37003 37005 37006 38000 39000 40000 41000 41001 41002 45001
  60000 61000 62000 66000 68000 68001 68002 68003 68004 68005 68006 68010 68011 68012 68013 68017 68018 69000
  89084 89086 89098 91000 93000 93001 96000 96097 96099 98000 98001 98002 99001 99002`
  .trim()
  .split(/\s+/)

type Named = Pick<DoctorSearchResult, 'professionalName' | 'networkName' | 'gaGender' | 'specialtyCodes'>
type Address = Pick<DoctorSearchResult, 'street' | 'postalCode' | 'city'>

/** A doctor as a booking names them. */
export interface NetworkDoctor {
  name?: string | null
  gaGender?: DoctorGender | null
  medicalSpecialtiesCodes?: string[] | null
}

/**
 * Told apart by the presence of the key alone: a search result must carry `specialtyCodes`, even
 * when empty, or its name would be read from `name`.
 */
const isNetworkDoctor = (doctor: Named | NetworkDoctor): doctor is NetworkDoctor =>
  !('specialtyCodes' in doctor)

export const getClinicName = ({ networkName }: Pick<Named, 'networkName'>) => networkName?.trim() || null

/** "Ortega Ruiz, Elena" reads "Elena Ortega Ruiz". A clinic goes by its own name. */
export function formatDoctorName(result: Pick<Named, 'professionalName' | 'networkName'>) {
  // Only the part before the first comma moves to the end: "A, B, C" becomes "B C A". A missing
  // name gives no parts, so the clinic's name is used.
  const [surnames, ...given] = result.professionalName?.split(',').map((piece) => piece.trim()) ?? []
  return [...given, surnames].filter(Boolean).join(' ') || (getClinicName(result) ?? '')
}

interface Prefixes {
  defaultPrefix: string
  drAbbreviationsByGender?: Record<DoctorGender, string>
}

export function formatDoctorNameWithPrefix(result: Named, prefixes: Prefixes = { defaultPrefix: 'Dr.' }) {
  const name = formatDoctorName(result)
  const hasTitle = result.specialtyCodes.some((code) => SPECIALTIES_WITH_DOCTOR_PREFIX.includes(code))
  // A clinic may have these specialties too, but only a professional name gets a title.
  if (!hasTitle || !result.professionalName?.trim()) return name
  // An unknown gender, or one without an abbreviation, takes the default prefix.
  const prefix = result.gaGender && prefixes.drAbbreviationsByGender?.[result.gaGender]
  return `${prefix || prefixes.defaultPrefix} ${name}`
}

/** `format` never gives an empty name. */
export function useDoctorNameFormatter() {
  const t = useT()
  const drAbbreviationsByGender = {
    male: t('app:doctorAbbreviation_male'),
    female: t('app:doctorAbbreviation_female'),
  }
  function format(doctor: Named | NetworkDoctor) {
    // Missing codes become an empty list, which means no title.
    const named = isNetworkDoctor(doctor)
      ? { ...doctor, professionalName: doctor.name, specialtyCodes: doctor.medicalSpecialtiesCodes ?? [] }
      : doctor
    return (
      formatDoctorNameWithPrefix(named, { defaultPrefix: 'Dr.', drAbbreviationsByGender }) ||
      t('app:doctorWithoutName')
    )
  }
  return { format }
}

const getVisualForDoctorGender = (gaGender: DoctorGender) => (gaGender === 'female' ? '👩‍⚕️' : '👨‍⚕️')

/** A `visual` for `Emoji`. */
export function getDoctorEmoji({
  isPointOfService,
  gaGender,
}: { isPointOfService?: boolean } & Pick<Named, 'gaGender'>) {
  // Checked first, so a gender on a clinic's record changes nothing.
  if (isPointOfService) return 'EmojiconHospital'
  return gaGender ? getVisualForDoctorGender(gaGender) : '🧑‍⚕️'
}

/**
 * Empty strings are dropped as well as null, undefined and false, so no separator stands beside a
 * gap.
 */
export const joinPresent = (parts: (string | null | undefined | false)[], separator: string) =>
  parts.filter(Boolean).join(separator)

/** "Calle Mayor 42, Madrid" */
export const getDisplayableAddress = ({ street, city }: Address) => joinPresent([street, city], ', ')

/** "Calle Mayor 42, 28013 Madrid" */
export const formatDoctorSearchResultAddress = ({ street, postalCode, city }: Address) =>
  joinPresent([street, joinPresent([postalCode, city], ' ')], ', ')
