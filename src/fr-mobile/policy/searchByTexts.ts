import { matchSorter, rankings } from 'match-sorter'
import { createFilter } from '@/foundation/createFilter'

/** Best match first, whatever the case and the accents. Initials count too. */
export function searchByTexts<Item>(
  items: readonly Item[],
  text: string,
  textsOf: (item: Item) => readonly string[],
) {
  // Phones add a space after a suggested word.
  const typed = text.trim()
  const found = matchSorter(items, typed, {
    keys: [(item) => [...textsOf(item)]],
    threshold: rankings.ACRONYM,
  })
  // That looks for the text as it stands, and so finds neither "opticiens" nor "lunettes enfant".
  return found.length ? found : createFilter({ options: items, getFuzzySearchableText: textsOf })(typed)
}
