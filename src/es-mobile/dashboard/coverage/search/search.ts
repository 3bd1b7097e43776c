import { withoutAccents } from '@/foundation/strings'
import type { Category, Topic } from '../content/content'

export type CoverageSearchEntry = { type: 'category'; category: Category } | { type: 'topic'; topic: Topic }

const fold = (text: string) => withoutAccents(text).toLowerCase()

/** The word may stand anywhere in a text, whatever the case and the accents. */
const isTextMatchingSearchQuery = (word: string, texts: string[]) =>
  texts.some((text) => fold(text).includes(word))

/** Every typed word must be in the title or the keywords. Categories come first, each kind in the content's order. */
export function search(
  text: string,
  categories: Iterable<Category>,
  topics: Iterable<Topic>,
): CoverageSearchEntry[] {
  const words = fold(text).split(/\W+/).filter(Boolean)
  if (!words.length) return []
  const matches = (one: Category | Topic) =>
    words.every((word) => isTextMatchingSearchQuery(word, [one.title, one.search]))
  return [
    ...[...categories]
      .filter((category) => !category.standalone && matches(category))
      .map((category) => ({ type: 'category' as const, category })),
    ...[...topics].filter(matches).map((topic) => ({ type: 'topic' as const, topic })),
  ]
}
