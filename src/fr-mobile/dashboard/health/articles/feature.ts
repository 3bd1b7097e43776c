import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  /** The next article takes the place of this one: the screen stays, and gets new parameters. */
  PreventionArticle: {
    articleId: string
    /** The health space that the member came from. */
    spaceId?: string
    spaceSlug?: string
    /** Leaving by the page's own buttons opens the space. */
    overrideBack?: boolean
    showBack?: boolean
    showClose?: boolean
  }
}

export const articles: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    PreventionArticle: {
      load: () => import('./PreventionArticleScreen'),
      getId: ({ articleId }) => articleId,
      trackingId: ({ articleId }) => articleId,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('preventionArticleLink', '/article', ({ query }) => ({
      name: 'PreventionArticle',
      params: {
        articleId: query.get('article_id') ?? query.get('datoId') ?? '',
        spaceId: query.get('space_id') || query.get('spaceId') || undefined,
        overrideBack: true,
      },
    })),
  ],
}
