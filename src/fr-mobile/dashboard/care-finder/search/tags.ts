import type { ExecutantSpeciality } from '@/api-sdk/fr/records/healthProfessional'

/** A shorter text matches nearly everything. */
export const SHORTEST_SEARCH = 2

export const normalizeString = (text: string) =>
  text
    .toLowerCase()
    .trim()
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')

export const tagOf = ({ shortLabel, label }: ExecutantSpeciality) => shortLabel || label

const rankOf = (speciality: ExecutantSpeciality) => speciality.suggestedSearchTagPosition || Number.MAX_VALUE

/** The suggested specialities at first, then those that the text matches. */
export function getSpecialityTags(specialities: ExecutantSpeciality[], searchText: string) {
  const typed = normalizeString(searchText)
  const isWanted = ({ shortLabel, label, keywords, suggestedSearchTagPosition }: ExecutantSpeciality) =>
    typed.length < SHORTEST_SEARCH
      ? suggestedSearchTagPosition !== 0
      : [shortLabel, label, ...keywords].some((words) => normalizeString(words).includes(typed))
  return specialities
    .filter((speciality) => speciality.suggestedSearchTagPosition !== -1 && isWanted(speciality))
    .sort((a, b) => rankOf(a) - rankOf(b))
}
