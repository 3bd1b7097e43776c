import type { Shape } from '../core/endpoints'

export type DoctorGender = 'male' | 'female'

/** What the booking service books: one specialty of one doctor or clinic. */
export interface BookableActivity {
  id: string
  doctorNif?: string | null
  name?: string | null
  /** A specialty's code. */
  specialty: string
  clinicZirId?: string | null
}

export interface SpecialtyCount {
  zirName?: string | null
  zirCode: string
  doctorCount: number
}

/** A doctor or a clinic of the network. Nothing changes one: searches share their results. */
export interface DoctorSearchResult {
  kivoId: string
  clinicZirId?: string | null
  /** The clinic's name. */
  networkName?: string | null
  /** "Ortega Ruiz, Elena". A clinic has none. */
  professionalName?: string | null
  specialties: string[]
  specialtyCodes: string[]
  geoloc: { lat: number; lng: number } | null
  city?: string | null
  phone?: string | null
  postalCode?: string | null
  province?: string | null
  street?: string | null
  /** A clinic or a centre, not a doctor. */
  isPointOfService: boolean
  isHospital: boolean
  isDoctorWithoutClinic: boolean
  isDisplayedInFindADoctor?: boolean | null
  emoji?: string | null
  /** In hundredths of a star. */
  rating?: number | null
  ratingCount?: number | null
  isTopRated?: boolean | null
  gaGender?: DoctorGender | null
  medicalSpecialtiesWithCounts: SpecialtyCount[] | null
  clinicOrigin?: string | null
  bookableActivities: BookableActivity[] | null
  doctorLanguages: string[]
  /** Merged clinics only: each number with the specialties that answer it. */
  phoneNumbersToSpecialties?: [phone: string, specialties: string[]][]
  /** Merged clinics only. */
  mergedClinicZirIds?: string[]
}

export const doctorShape: Shape<DoctorSearchResult> = {
  kivoId: 'string',
  'networkName?': 'string',
  'professionalName?': 'string',
  specialties: ['string'],
  specialtyCodes: ['string'],
  'street?': 'string',
  'city?': 'string',
  'phone?': 'string',
  isPointOfService: 'boolean',
  isHospital: 'boolean',
  isDoctorWithoutClinic: 'boolean',
  'rating?': 'number',
  doctorLanguages: ['string'],
}

type Maybe<Fields> = { [Name in keyof Fields]?: Fields[Name] | null }

/** A record of the doctors' index. The API answers a clinic's doctors in the same form. */
export type DoctorRecord = { objectID: string } & Maybe<{
  clinic_zir_id: string
  network_name: string
  professional_name: string
  specialties: string[]
  specialty_codes: string[]
  _geoloc: { lat?: number | string; lng?: number | string }
  address_city: string
  address_phone_1: string
  address_postal_code: string
  address_province: string
  address_street: string
  is_point_of_service: boolean
  is_hospital: boolean
  is_doctor_without_clinic: boolean
  is_displayed_in_find_a_doctor: boolean
  emoji: string
  rating: number
  rating_count: number
  is_top_rated: boolean
  ga_gender: DoctorGender
  medical_specialties_with_counts: { zir_name: string; zir_code: string; doctor_count: number }[]
  clinic_origin: string
  bookable_activities: {
    id: string
    doctor_nif: string | null
    name: string
    specialty: string
    clinic_zir_id: string | null
  }[]
  doctor_languages: string[]
  phone_numbers_to_specialties: [string, string[]][]
  merged_clinic_zir_ids: string[]
}>

/** The index writes a zero or an empty text for a position that it doesn't know. */
function toGeoloc({ _geoloc: at }: DoctorRecord) {
  const [lat, lng] = [Number(at?.lat), Number(at?.lng)]
  return lat && lng ? { lat, lng } : null
}

export const mapAlgoliaItem = (record: DoctorRecord): DoctorSearchResult => ({
  kivoId: record.objectID,
  clinicZirId: record.clinic_zir_id,
  networkName: record.network_name,
  professionalName: record.professional_name,
  specialties: record.specialties ?? [],
  specialtyCodes: record.specialty_codes ?? [],
  geoloc: toGeoloc(record),
  city: record.address_city,
  phone: record.address_phone_1,
  postalCode: record.address_postal_code,
  province: record.address_province,
  street: record.address_street,
  isPointOfService: !!record.is_point_of_service,
  isHospital: !!record.is_hospital,
  isDoctorWithoutClinic: !!record.is_doctor_without_clinic,
  isDisplayedInFindADoctor: record.is_displayed_in_find_a_doctor,
  emoji: record.emoji,
  rating: record.rating,
  ratingCount: record.rating_count,
  isTopRated: record.is_top_rated,
  gaGender: record.ga_gender,
  medicalSpecialtiesWithCounts:
    record.medical_specialties_with_counts?.map((count) => ({
      zirName: count.zir_name,
      zirCode: count.zir_code,
      doctorCount: count.doctor_count,
    })) ?? null,
  clinicOrigin: record.clinic_origin,
  bookableActivities:
    record.bookable_activities?.map((activity) => ({
      id: activity.id,
      doctorNif: activity.doctor_nif,
      name: activity.name,
      specialty: activity.specialty,
      clinicZirId: activity.clinic_zir_id,
    })) ?? null,
  doctorLanguages: record.doctor_languages ?? [],
  phoneNumbersToSpecialties: record.phone_numbers_to_specialties ?? undefined,
  mergedClinicZirIds: record.merged_clinic_zir_ids ?? undefined,
})
