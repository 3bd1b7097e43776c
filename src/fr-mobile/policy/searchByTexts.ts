import { matchSorter, rankings, type MatchSorterOptions } from 'match-sorter'
import { createFilter } from '@/foundation/createFilter'

/** For whom a care is, or that it is paid for, says nothing of the care: a child's glasses are glasses. */
const BESIDE_THE_CARE = /^(enfants?|bébés?|child(ren)?|bab(y|ies)|frais|costs?|rembours.*|reimburs.*)$/i

/** Best match first, whatever the case and the accents. Initials count too. */
export function searchByTexts<Item>(
  items: readonly Item[],
  text: string,
  textsOf: (item: Item) => readonly string[],
) {
  // Phones add a space after a suggested word.
  const typed = text.trim()
  const match = (wanted: string, threshold: MatchSorterOptions['threshold']) =>
    matchSorter(items, wanted, { keys: [(item) => [...textsOf(item)]], threshold })
  const found = match(typed, rankings.ACRONYM)
  if (found.length) return found

  // That looks for the text as it stands, and so finds neither "opticiens" nor "lunettes enfant".
  const filter = createFilter({ options: items, getFuzzySearchableText: textsOf })
  const words = typed.split(/[\s'’]+/).filter((word) => !BESIDE_THE_CARE.test(word))
  const withAllWords = [typed, words.join(' ') || typed].map(filter).find(({ length }) => length > 0)
  if (withAllWords) return withAllWords

  // "Combien pour mes lunettes": the word that fits the fewest says most. Short ones say little, and a word that only
  // comes near says nothing: whoever has lost a "carte" isn't looking for a "carie".
  const byWord = words
    .filter(({ length }) => length > 4)
    .map((word) => match(word.replace(/s$/i, ''), rankings.WORD_STARTS_WITH))
  return byWord.filter(({ length }) => length > 0).sort((a, b) => a.length - b.length)[0] ?? []
}
