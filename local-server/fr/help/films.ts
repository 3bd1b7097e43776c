/*
 * Lists the films that a section can show: sections.ts refers to them by slug, and `picture` holds
 * an id from pictures.ts.
 */
import type { Language } from '../../outside/contentful'

interface SampleFilm extends Record<Language, string> {
  slug: string
  /** Stands on its card. */
  picture: string
}

export const films: SampleFilm[] = [
  {
    slug: 'eyewear-order-film',
    picture: 'glasses',
    fr: 'Vos lunettes, de la commande à la livraison',
    en: 'Your glasses, from order to delivery',
  },
]
