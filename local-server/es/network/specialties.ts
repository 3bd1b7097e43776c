/**
 * Keeps one table of medical specialties, builds from it the records with names and keywords in
 * Spanish and English, and lets a code be exchanged for its Spanish name through those same
 * records, so that a new row is all that both need.
 */
const SPECIALTIES = [
  ['01000', 'Medicina general', 'General medicine', '🩺', 'cabecera familia', 'gp family'],
  ['64000', 'Psicología', 'Psychology', '🧠', 'psicólogo psicóloga terapia', 'psychologist therapy'],
  ['12000', 'Dermatología', 'Dermatology', '🧴', 'dermatólogo dermatóloga piel', 'dermatologist skin'],
  ['68000', 'Urgencias', 'Emergency care', '🚑', '', ''],
  [
    '21000',
    'Ginecología',
    'Gynaecology',
    '🌸',
    'ginecólogo ginecóloga embarazo',
    'gynaecologist gynecology pregnancy',
  ],
  ['04000', 'Fisioterapia', 'Physiotherapy', '💪', 'fisio espalda', 'physio back'],
  ['28000', 'Oftalmología', 'Ophthalmology', '👓', 'oftalmólogo oculista ojos', 'ophthalmologist eye doctor'],
  ['41000', 'Traumatología', 'Traumatology', '🦴', 'traumatólogo traumatóloga huesos', 'orthopaedist bones'],
  ['37004', 'Radiología', 'Radiology', '🩻', 'radiólogo radiografía', 'radiologist x-ray scan'],
  ['38000', 'Odontología', 'Dentistry', '🦷', 'dentista', 'dentist'],
  ['33000', 'Pediatría', 'Paediatrics', '🧸', 'pediatra niños bebé', 'paediatrician pediatrician children'],
  ['17001', 'Análisis clínicos', 'Laboratory tests', '🧪', 'sangre', 'blood'],
  ['99100', 'Implantología', 'Dental implants', '🦷', '', ''],
] as const

/** The dental network has a search of its own. */
const OF_DENTAL_NETWORK = '99100'

/**
 * Keywords are split at each space, so a phrase does not stay together: 'ophthalmologist eye
 * doctor' gives three keywords. Code 99100 gets the origin 'gira', the other rows 'zir'.
 */
export const specialtyRecords = SPECIALTIES.map(([code, name, english, emoji, keyword, englishKeyword]) => ({
  objectID: code,
  name,
  en_translation: english,
  emoji,
  es_keywords: keyword.split(' '),
  en_keywords: englishKeyword.split(' '),
  is_displayed_in_find_a_doctor: true,
  origin: code === OF_DENTAL_NETWORK ? 'gira' : 'zir',
}))

/**
 * Codes are compared as text, so a leading zero counts: '04000' gives 'Fisioterapia'. A code that
 * the table lacks comes back unchanged instead of failing.
 */
export const specialtyName = (code: string): string =>
  specialtyRecords.find(({ objectID }) => objectID === code)?.name ?? code
