const SPECIALTIES = [
  ['01000', 'Medicina general', 'General medicine', '🩺', 'cabecera', 'gp'],
  ['64000', 'Psicología', 'Psychology', '🧠', 'terapia', 'therapy'],
  ['12000', 'Dermatología', 'Dermatology', '🧴', 'piel', 'skin'],
  ['68000', 'Urgencias', 'Emergency care', '🚑', '', ''],
  ['21000', 'Ginecología', 'Gynaecology', '🌸', 'embarazo', 'pregnancy'],
  ['04000', 'Fisioterapia', 'Physiotherapy', '💪', 'espalda', 'back'],
  ['28000', 'Oftalmología', 'Ophthalmology', '👓', 'ojos', 'eyes'],
  ['41000', 'Traumatología', 'Traumatology', '🦴', 'huesos', 'bones'],
  ['37004', 'Radiología', 'Radiology', '🩻', 'radiografía', 'scan'],
  ['38000', 'Odontología', 'Dentistry', '🦷', 'dentista', 'dentist'],
  ['17001', 'Análisis clínicos', 'Laboratory tests', '🧪', 'sangre', 'blood'],
  ['99100', 'Implantología', 'Dental implants', '🦷', '', ''],
] as const

/** The dental network has a search of its own. */
const OF_DENTAL_NETWORK = '99100'

export const specialtyRecords = SPECIALTIES.map(([code, name, english, emoji, keyword, englishKeyword]) => ({
  objectID: code,
  name,
  en_translation: english,
  emoji,
  es_keywords: [keyword],
  en_keywords: [englishKeyword],
  is_displayed_in_find_a_doctor: true,
  origin: code === OF_DENTAL_NETWORK ? 'gira' : 'zir',
}))

export const specialtyName = (code: string): string =>
  specialtyRecords.find(({ objectID }) => objectID === code)?.name ?? code
