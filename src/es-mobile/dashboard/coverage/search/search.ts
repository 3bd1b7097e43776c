import { withoutAccents } from '@/foundation/strings'
import type { Category, Topic } from '../content/content'

export type CoverageSearchEntry = { type: 'category'; category: Category } | { type: 'topic'; topic: Topic }

const fold = (text: string) => withoutAccents(text).toLowerCase()

/** The word may stand anywhere in a text, whatever the case and the accents. */
const isTextMatchingSearchQuery = (word: string, texts: string[]) =>
  texts.some((text) => fold(text).includes(word))

/** "psicólogo" for "Psicología", "fisioterapeuta" for "Fisioterapia": such words share their first letters. */
const withoutEnding = (word: string) => word.slice(0, Math.max(5, word.length - 4))

/**
 * Every typed word must be in the title or the keywords, or, where that finds nothing, all but its ending. Categories come
 * first, each kind in the content's order. One that stands for a single topic isn't found itself: its words find that topic.
 */
export function search(
  text: string,
  categories: Iterable<Category>,
  topics: Iterable<Topic>,
): CoverageSearchEntry[] {
  const words = fold(text).split(/\W+/).filter(Boolean)
  if (!words.length) return []
  const all = [...categories]
  const entries = [
    ...all
      .filter(({ standalone }) => !standalone)
      .map((category) => ({ entry: { type: 'category' as const, category }, named: [category] })),
    ...[...topics].map((topic) => ({
      entry: { type: 'topic' as const, topic },
      named: [topic, ...all.filter(({ standalone, topicIds }) => standalone && topicIds[0] === topic.id)],
    })),
  ]
  const find = (wanted: string[]) =>
    entries
      .filter(({ named }) => {
        const texts = named.flatMap(({ title, search }) => [title, search])
        return wanted.every((word) => isTextMatchingSearchQuery(word, texts))
      })
      .map(({ entry }) => entry)
  const found = find(words)
  return found.length ? found : find(words.map(withoutEnding))
}
