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

interface TagOptions {
  /** Their ids. What is chosen shows whatever is typed. */
  selected?: readonly string[]
  /** "auto" suggests until there is enough text to match. */
  display?: 'auto' | 'suggested' | 'match' | 'all'
}

/** The suggested specialities at first, then those that the text matches, in French or in the member's language. */
export function getSpecialityTags(
  specialities: ExecutantSpeciality[],
  searchText: string,
  localize: (label: string) => string,
  { selected = [], display = 'auto' }: TagOptions = {},
) {
  const typed = normalizeString(searchText)
  const suggests = display === 'suggested' || (display === 'auto' && typed.length < SHORTEST_SEARCH)
  const matches = (words: string) => normalizeString(words).includes(typed)
  const isWanted = ({ shortLabel, label, keywords, suggestedSearchTagPosition }: ExecutantSpeciality) =>
    suggests
      ? suggestedSearchTagPosition !== 0
      : [shortLabel, label, localize(shortLabel), localize(label), ...keywords].some(matches)
  return specialities
    .filter(
      (speciality) =>
        display === 'all' ||
        selected.includes(speciality.id) ||
        (speciality.suggestedSearchTagPosition !== -1 && isWanted(speciality)),
    )
    .sort((a, b) => rankOf(a) - rankOf(b))
}
