import { sections } from '../fr/help/sections'
import { helpSpace } from '../fr/help/space'

interface Node {
  value?: string
  content?: Node[]
}

const wordsOf = ({ value, content = [] }: Node): string => value ?? content.map(wordsOf).join(' ')

/** An article is meant for the members who see its section. */
const audienceOf = (slug: string) => sections.find(({ articles }) => articles?.includes(slug))?.audience

/** Each article once in each language. */
const articles = (['fr', 'en'] as const).flatMap((locale) =>
  helpSpace(locale, '')
    .filter(({ contentType }) => contentType === 'helpArticle')
    .map(({ id, fields: { slug, title, body } }) => ({
      objectID: `${id}.${locale}`,
      slug,
      title,
      locale,
      audience: audienceOf(id),
      text: wordsOf(body as Node),
    })),
)

export const helpIndex = { records: articles, searchable: ['title', 'text'] }
