import { withoutAccents } from './strings'

const wordsOf = (text: string) =>
  withoutAccents(text.toLowerCase())
    .replace(/œ/g, 'oe')
    .split(/[^a-z\d\u00c0-\u1fff]+/)
    .filter(Boolean)

/** "L’opticien" and "kid’s" are looked for without what an apostrophe has cut short. */
const CUT_SHORT = /\b(?:[a-z]|qu)['’](?=\S)|['’]s\b/gi

const beginsExactly = (word: string, typed: string) => word.startsWith(typed)

/** From five letters on, one letter may be wrong, missing, too many, or swapped with the next. */
function beginsNearly(word: string, typed: string) {
  if (typed.length < 5) return word.startsWith(typed)
  let slip = 0
  while (slip < typed.length && typed[slip] === word[slip]) slip++
  const [rest, wanted] = [typed.slice(slip), word.slice(slip)]
  return (
    wanted.startsWith(rest.slice(1), 1) ||
    wanted.startsWith(rest, 1) ||
    wanted.startsWith(rest.slice(1)) ||
    wanted.startsWith(rest.charAt(1) + rest.charAt(0) + rest.slice(2))
  )
}

interface Searchable<Option> {
  options: readonly Option[]
  /** The texts under which an option is found, its title first. */
  getFuzzySearchableText(option: Option): readonly (string | null | undefined)[]
}

/**
 * Every typed word must begin a word of the option, whatever the case and the accents.
 * Matches in the title come first, exact ones before near ones. An empty query gives all the options.
 */
export function createFilter<Option>({ options, getFuzzySearchableText }: Searchable<Option>) {
  const entries = options.map((option) => {
    const texts = getFuzzySearchableText(option).map((text) => wordsOf(text ?? ''))
    return { option, title: texts[0] ?? [], anywhere: texts.flat() }
  })

  return (query: string): Option[] => {
    const typedWords = wordsOf(query.replace(CUT_SHORT, ' '))
    const find = (place: 'title' | 'anywhere', begins: typeof beginsExactly) =>
      entries.filter((entry) => typedWords.every((typed) => entry[place].some((word) => begins(word, typed))))
    const found = new Set([
      ...find('title', beginsExactly),
      ...find('title', beginsNearly),
      ...find('anywhere', beginsExactly),
      ...find('anywhere', beginsNearly),
    ])
    return [...found].map(({ option }) => option)
  }
}
