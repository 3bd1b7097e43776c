/*
 * Builds the records of the sample index from small pieces. A site gives address and position,
 * `doctor` or `clinic` turns it into a record, and `offering` and `bookable` add specialties and
 * activities. The pieces are joined by spreading, so a later one replaces the fields of an earlier
 * one and their order matters. The search, the booking routes and the tests all refer to the ids
 * and positions set here.
 */
import type { DoctorRecord } from '../../../src/api-sdk/es/doctorRecords'
import { specialtyName } from './specialties'

/**
 * The position is what searches by distance and by area work on.
 */
export type NetworkRecord = DoctorRecord & { _geoloc: { lat: number; lng: number } }
type Site = ReturnType<typeof site>

/**
 * A null id and name make a private practice, whose doctors are marked as being without a clinic.
 * The city also serves as the province.
 */
const site = (
  zirId: string | null,
  name: string | null,
  address: string,
  phone: string,
  lat: number,
  lng: number,
) => {
  // The address must have exactly three parts divided by a comma and a space. 'Calle Mayor 42,
  // 28013, Madrid' splits well, but another comma in the street would push the postal code into
  // the city.
  const [street, postalCode, city] = address.split(', ')
  return {
    clinic_zir_id: zirId,
    network_name: name,
    address_street: street,
    address_postal_code: postalCode,
    address_city: city,
    address_province: city,
    address_phone_1: phone,
    _geoloc: { lat, lng },
    clinic_origin: 'zir',
    is_displayed_in_find_a_doctor: true,
  }
}

const olivo = site(
  'zc-1',
  'Centro Médico Olivo',
  'Calle Mayor 42, 28013, Madrid',
  '910000001',
  40.4154,
  -3.7091,
)
// The index holds one clinic once for each of its numbers, and not always under the same spelling.
const olivoAgain = {
  ...olivo,
  clinic_zir_id: 'zc-2',
  network_name: 'Centro Medico Olivo',
  address_phone_1: '910000002',
}
/**
 * Spread first, so that its own origin replaces the 'zir' that `site` sets.
 */
const retiro = {
  ...site('zc-3', 'Clínica Retiro', 'Calle de Ibiza 7, 28009, Madrid', '910000003', 40.4187, -3.674),
  clinic_origin: 'clinic',
}
const luchana = site(null, null, 'Calle de Luchana 15, 28010, Madrid', '910000004', 40.4302, -3.7008)
const serrano = site(null, null, 'Calle de Serrano 20, 28001, Madrid', '910000007', 40.4232, -3.6878)
const bravoMurillo = site(
  null,
  null,
  'Calle de Bravo Murillo 95, 28003, Madrid',
  '910000006',
  40.4462,
  -3.7043,
)
/**
 * No doctor is listed at this site; its clinic record is bookable itself.
 */
const almendro = site(
  'zc-4',
  'Laboratorio Almendro',
  'Calle de Toledo 60, 28005, Madrid',
  '910000005',
  40.4098,
  -3.7096,
)
const hospital = site(
  'zh-1',
  'Hospital Fuente Clara',
  'Calle de Velázquez 120, 28006, Madrid',
  '910000009',
  40.439,
  -3.6893,
)
/**
 * Gives each index a door of its own: 0 is number 1 at latitude 39.4685, and 39 is number 40 at
 * 39.488. Neighbours lie some 55 metres apart.
 */
const practiceInValencia = (index: number) =>
  site(
    null,
    null,
    `Calle de Colón ${index + 1}, 46004, Valencia`,
    '960000001',
    39.4685 + index / 2000,
    -0.3735,
  )

/**
 * Codes and names run in parallel, one name for each code in the same order.
 */
const offering = (codes: string[]) => ({ specialty_codes: codes, specialties: codes.map(specialtyName) })

/**
 * Has to be spread after `doctor` or `clinic`, since both set `bookable_activities` to null.
 */
const bookable = (id: string, name: string, specialty: string, at: Site, nif: string | null = null) => ({
  bookable_activities: [{ id, name, specialty, doctor_nif: nif, clinic_zir_id: at.clinic_zir_id }],
})

/**
 * The defaults describe a doctor who speaks Spanish and can't be booked; the list below overrides
 * them where needed.
 */
const doctor = (
  id: string,
  name: string,
  gender: 'male' | 'female',
  code: string,
  at: Site,
): NetworkRecord => ({
  objectID: id,
  professional_name: name,
  ga_gender: gender,
  ...at,
  ...offering([code]),
  is_point_of_service: false,
  is_hospital: false,
  is_doctor_without_clinic: !at.clinic_zir_id,
  doctor_languages: ['es'],
  bookable_activities: null,
})

/**
 * Only for sites with an id, because that id becomes the record's own. The counts are written by
 * hand and not derived, so they must be kept in step with the doctors: the two of 'zc-1' stand for
 * 'zd-1' and 'zd-6'.
 */
const clinic = (at: Site, doctorCounts: [code: string, count: number][]): NetworkRecord => ({
  objectID: at.clinic_zir_id!,
  professional_name: null,
  ...at,
  ...offering(doctorCounts.map(([code]) => code)),
  is_point_of_service: true,
  is_hospital: false,
  medical_specialties_with_counts: doctorCounts.map(([code, count]) => ({
    zir_code: code,
    zir_name: specialtyName(code).toUpperCase(),
    doctor_count: count,
  })),
  bookable_activities: null,
})

const SURNAMES = ['Ferrer', 'Soler', 'Roig', 'Climent', 'Blasco', 'Peris', 'Llopis', 'Sanchis']
/**
 * The genders below depend on this order. Names are paired surname by surname, so `index % 5` is
 * the position here, and the odd positions 1 and 3 are male. Eight surnames by five names give
 * 'zd-100' to 'zd-139', with ratings from 400 to 478. Adding or moving a name means changing that
 * rule as well.
 */
const FIRST_NAMES = ['Amparo', 'Vicente', 'Neus', 'Pau', 'Empar']

/** Forty eye doctors in Valencia, for a list as long as lists get. */
const eyeDoctors = SURNAMES.flatMap((surname) => FIRST_NAMES.map((name) => `${surname} Martí, ${name}`)).map(
  (name, index) => ({
    ...doctor(
      `zd-${100 + index}`,
      name,
      (index % 5) % 2 ? 'male' : 'female',
      '28000',
      practiceInValencia(index),
    ),
    ...bookable(`act-${100 + index}`, 'Revisión de la vista', '28000', practiceInValencia(index)),
    rating: 400 + index * 2,
    rating_count: 10 + index,
  }),
)

/**
 * Ids must be unique, as lookups take the first match. The hospital starts with no counts, then
 * gets its specialties from `offering` and null in place of the empty count list.
 */
export const sampleDoctors: NetworkRecord[] = [
  {
    ...doctor('zd-1', 'Ortega Ruiz, Elena', 'female', '01000', olivo),
    ...bookable('act-1', 'Consulta', '01000', olivo, '00000014Z'),
    rating: 467,
    rating_count: 132,
    is_top_rated: true,
    doctor_languages: ['es', 'en'],
  },
  {
    ...doctor('zd-2', 'Navarro Gil, Sara', 'female', '64000', retiro),
    ...bookable('act-2', 'Terapia', '64000', retiro, '48213907L'),
    rating: 490,
    rating_count: 58,
    is_top_rated: true,
  },
  { ...doctor('zd-3', 'Vidal Mas, Jorge', 'male', '12000', luchana), doctor_languages: ['es', 'fr'] },
  doctor('zd-4', 'Prats Coll, Aina', 'female', '21000', hospital),
  doctor('zd-5', 'Campos Rey, Hugo', 'male', '41000', hospital),
  doctor('zd-6', 'Bravo Sanz, Lucía', 'female', '12000', olivo),
  doctor('zd-7', 'Nieto Paz, Raquel', 'female', '21000', olivoAgain),
  {
    ...doctor('zd-8', 'Lozano Cruz, Iván', 'male', '04000', bravoMurillo),
    ...bookable('act-5', 'Sesión de fisioterapia', '04000', bravoMurillo),
  },
  {
    ...doctor('zd-9', 'Rubio Lara, Nuria', 'female', '38000', bravoMurillo),
    ...bookable('act-6', 'Revisión dental', '38000', bravoMurillo),
  },
  {
    ...doctor('zd-10', 'Santos Gala, Óscar', 'male', '28000', bravoMurillo),
    ...bookable('act-7', 'Revisión de la vista', '28000', bravoMurillo),
  },
  {
    ...doctor('zd-11', 'Cano Marín, Teresa', 'female', '33000', serrano),
    ...bookable('act-8', 'Consulta de pediatría', '33000', serrano),
  },
  clinic(olivo, [
    ['01000', 1],
    ['12000', 1],
  ]),
  clinic(olivoAgain, [['21000', 1]]),
  clinic(retiro, [['64000', 1]]),
  { ...clinic(almendro, [['17001', 1]]), ...bookable('act-4', 'Extracción', '17001', almendro) },
  {
    ...clinic(hospital, []),
    ...offering(['68000', '21000', '41000', '17001', '37004']),
    is_hospital: true,
    medical_specialties_with_counts: null,
  },
  ...eyeDoctors,
]
