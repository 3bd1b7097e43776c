import { matchSorter, rankings } from 'match-sorter'
import { createFilter } from '@/foundation/createFilter'

/** For whom a care is says nothing of the care: a child's glasses are glasses. */
const PERSON = /^(enfants?|bébés?|child(ren)?|bab(y|ies))$/i

/** Best match first, whatever the case and the accents. Initials count too. */
export function searchByTexts<Item>(
  items: readonly Item[],
  text: string,
  textsOf: (item: Item) => readonly string[],
) {
  // Phones add a space after a suggested word.
  const typed = text.trim()
  const find = (words: string, threshold: typeof rankings.ACRONYM | typeof rankings.STARTS_WITH) =>
    matchSorter(items, words, { keys: [(item) => [...textsOf(item)]], threshold })
  const found = find(typed, rankings.ACRONYM)
  if (found.length) return found

  // That looks for the text as it stands, and so finds neither "opticiens" nor "lunettes enfant".
  const words = typed.split(/[\s'’]+/).filter((word) => !PERSON.test(word))
  const withAllWords = [typed, words.join(' ') || typed]
    .map(createFilter({ options: items, getFuzzySearchableText: textsOf }))
    .find(({ length }) => length > 0)
  if (withAllWords) return withAllWords

  // "Combien pour mes lunettes": the word that fits the fewest says most. Short ones say little.
  const byWord = words.filter(({ length }) => length > 4).map((word) => find(word, rankings.STARTS_WITH))
  return byWord.filter(({ length }) => length > 0).sort((a, b) => a.length - b.length)[0] ?? []
}
