/*
 * Holds the catalogue of specialities, keyed by short English names. The sample places look up
 * their id, label and emoji by key, and the address book returns all the values as a list. Four
 * ids come from the SDK's enums, so they match the constants used there; the others are written
 * out here.
 */
import {
  EXECUTANT_SPECIALITY_DENTIST_IDS,
  EXECUTANT_SPECIALITY_LAB_ID,
  EXECUTANT_SPECIALITY_OPTICIAN_ID,
  EXECUTANT_SPECIALITY_PHARMACY_ID,
} from '../../../src/api-sdk/fr/enums/healthProfessionals'

/**
 * The short label falls back to the label only when it is left out: "Pédiatre" serves as both.
 * `reviewEnabled` comes last, so turning it on means passing keywords too, if only an empty list.
 */
const speciality = (
  id: string,
  [label, shortLabel = label]: [string, string?],
  emoji: string,
  suggestedSearchTagPosition: number,
  keywords: string[] = [],
  reviewEnabled = false,
) => ({ id, label, shortLabel, emoji, suggestedSearchTagPosition, keywords, reviewEnabled })

/** The catalogue. Every tag of the plan's maps is part of a label or of a keyword. */
// prettier-ignore
export const SPECIALITIES = {
  generalist: speciality('sp-generaliste', ['Médecin généraliste', 'Généraliste'], '🩺', 1, [], true),
  dentist: speciality(EXECUTANT_SPECIALITY_DENTIST_IDS[0]!, ['Chirurgien-dentiste', 'Dentiste'], '🦷', 2, [], true),
  eyeDoctor: speciality('sp-ophtalmo', ['Ophtalmologue', 'Ophtalmo'], '👁', 3, ['yeux', 'vue', 'spécialiste']),
  gynaecologist: speciality('sp-gyneco', ['Gynécologue', 'Gynéco'], '🌸', 4, ['spécialiste']),
  paediatrician: speciality('sp-pediatre', ['Pédiatre'], '🧸', 5, ['enfant', 'spécialiste']),
  psychologist: speciality('sp-psychologue', ['Psychologue'], '🧠', 6),
  psychiatrist: speciality('sp-psychiatre', ['Psychiatre', ''], '🧠', 0, ['spécialiste']),
  physio: speciality('sp-kine', ['Masseur-kinésithérapeute', 'Kiné'], '💪', 0),
  osteopath: speciality('sp-osteo', ['Ostéopathe'], '🪷', 0),
  optician: speciality(EXECUTANT_SPECIALITY_OPTICIAN_ID, ['Opticien'], '👓', 0, ['optique', 'lunettes']),
  laboratory: speciality(EXECUTANT_SPECIALITY_LAB_ID, ['Laboratoire'], '🔬', 0, ['analyses']),
  hospital: speciality('sp-hopital', ['Hôpital'], '🏥', 0, ['clinique']),
  pharmacy: speciality(EXECUTANT_SPECIALITY_PHARMACY_ID, ['Pharmacie'], '💊', -1),
}
