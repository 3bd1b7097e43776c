import type { Language, Stored } from '../../outside/contentful'
import { claimArticles } from './claimArticles'
import { coverArticles } from './coverArticles'
import { link, toDocument } from './document'
import { hospitalArticles } from './hospitalArticles'
import { pictures } from './pictures'
import { workArticles } from './workArticles'

export interface SampleArticle extends Record<Language, { title: string; question?: string; body: string }> {
  slug: string
  related?: string[]
}

interface SampleSection extends Record<Language, string> {
  slug: string
  sections?: string[]
  articles?: string[]
}

const articles = [...claimArticles, ...coverArticles, ...hospitalArticles, ...workArticles]

const reasons: SampleSection[] = [
  {
    slug: 'above_guarantees',
    fr: 'Au-delà de vos garanties',
    en: 'Above your cover',
    articles: ['mon-plafond-est-atteint', 'devis-et-brss'],
  },
  {
    slug: 'not_covered',
    fr: 'Soins non couverts',
    en: 'Care that isn’t covered',
    articles: ['quels-soins-ne-sont-pas-couverts'],
  },
  {
    slug: 'out_of_pds',
    fr: 'Hors parcours de soins',
    en: 'Outside the care pathway',
    articles: ['le-parcours-de-soins-mode-demploi'],
  },
  {
    slug: 'unjustified_excess_fees',
    fr: 'Dépassements d’honoraires',
    en: 'Excess fees',
    articles: ['medecins-conventionnes-optam-et-hors-optam'],
  },
]

const sections: SampleSection[] = [
  {
    slug: 'out_of_pocket',
    fr: 'Mon reste à charge',
    en: 'What is left to pay',
    sections: reasons.map(({ slug }) => slug),
  },
  ...reasons,
]

export const helpPicture = (file: string) => pictures.find(({ id }) => file === `${id}.svg`)?.svg

/** The id of an article or a section is its slug. */
export function helpSpace(language: Language, files: string): Stored[] {
  const typeset = (text: string) =>
    language === 'fr' ? text.replace(/ (?=[:;?!€%»])|(?<=«) /g, '\u00a0') : text
  const links = (ids?: string[]) => ids?.map((id) => link(id))
  return [
    ...sections.map(({ slug, ...section }) => ({
      id: slug,
      contentType: 'helpSection',
      fields: {
        slug,
        title: section[language],
        childSections: links(section.sections),
        articles: links(section.articles),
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
    ...pictures.map(({ id, [language]: description }) => ({
      id,
      fields: {
        title: id,
        description,
        file: {
          url: `${files}/${id}.svg`,
          contentType: 'image/svg+xml',
          details: { image: { width: 720, height: 240 } },
        },
      },
    })),
  ]
}
