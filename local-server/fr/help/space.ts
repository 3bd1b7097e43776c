import type { Language, Stored } from '../../outside/contentful'
import { accountArticles } from './accountArticles'
import { claimArticles } from './claimArticles'
import { coverArticles } from './coverArticles'
import { link, toDocument } from './document'
import { eyeTestArticles } from './eyeTestArticles'
import { eyewearArticles } from './eyewearArticles'
import { hospitalArticles } from './hospitalArticles'
import { films } from './films'
import { pictures } from './pictures'
import { sections } from './sections'
import { contactLensArticles, wellbeingArticles } from './shopArticles'
import { workArticles } from './workArticles'

export interface SampleArticle extends Record<Language, { title: string; question?: string; body: string }> {
  slug: string
  related?: string[]
}

const articles = [
  ...claimArticles,
  ...coverArticles,
  ...hospitalArticles,
  ...workArticles,
  ...accountArticles,
  ...eyewearArticles,
  ...eyeTestArticles,
  ...contactLensArticles,
  ...wellbeingArticles,
]

export const helpPicture = (file: string) => pictures.find(({ id }) => file === `${id}.svg`)?.svg

/** The id of an article, a section or a film is its slug. `outside` is the address of the services, without a scheme. */
export function helpSpace(language: Language, outside: string): Stored[] {
  const typeset = (text: string) =>
    language === 'fr' ? text.replace(/ (?=[:;?!€%»])|(?<=«) /g, '\u00a0') : text
  const links = (ids?: string[]) => ids?.map((id) => link(id))
  return [
    ...sections.map(({ slug, emoji, icon, audience, ...section }) => ({
      id: slug,
      contentType: 'helpSection',
      fields: {
        slug,
        title: typeset(section[language]),
        emoji,
        icon,
        audience,
        childSections: links(section.sections),
        articles: links(section.articles),
        attachments: links(section.films),
      },
    })),
    ...articles.map(({ slug, related, [language]: { title, question, body } }) => ({
      id: slug,
      contentType: 'helpArticle',
      fields: {
        slug,
        title: typeset(title),
        alertWithQuestionPlimsy: question && typeset(question),
        body: toDocument(typeset(body)),
        relatedArticles: links(related),
      },
    })),
    ...films.flatMap(({ slug, picture, [language]: title }) => [
      {
        id: slug,
        contentType: 'helpMedia',
        fields: {
          slug,
          title: typeset(title),
          image: link(picture, 'Asset'),
          video: link(`${slug}-file`, 'Asset'),
        },
      },
      {
        id: `${slug}-file`,
        fields: {
          title: slug,
          file: { url: `${outside}/media/${slug}.mp4`, contentType: 'video/mp4', details: {} },
        },
      },
    ]),
    ...pictures.map(({ id, [language]: description }) => ({
      id,
      fields: {
        title: id,
        description,
        file: {
          url: `${outside}/contentful/files/${id}.svg`,
          contentType: 'image/svg+xml',
          details: { image: { width: 720, height: 240 } },
        },
      },
    })),
  ]
}
