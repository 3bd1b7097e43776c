import { helpSpace } from '../fr/help/space'

interface Node {
  value?: string
  content?: Node[]
}

const wordsOf = ({ value, content = [] }: Node): string => value ?? content.map(wordsOf).join(' ')

/** Each article once in each language. */
const articles = (['fr', 'en'] as const).flatMap((locale) =>
  helpSpace(locale, '')
    .filter(({ contentType }) => contentType === 'helpArticle')
    .map(({ id, fields: { slug, title, audience, body } }) => ({
      objectID: `${id}.${locale}`,
      slug,
      title,
      audience,
      locale,
      text: wordsOf(body as Node),
    })),
)

export const helpIndex = { records: articles, searchable: ['title', 'text'] }
