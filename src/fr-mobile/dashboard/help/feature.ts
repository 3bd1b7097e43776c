import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  /** Of the older help center, which remembers the way to an article. */
  HelpArticle: { slug: string; parentSections?: readonly string[] }
  HelpArticleV2: { slug: string }
}

export const help: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HelpArticle: { load: () => import('./HelpArticleScreen'), getId: (params) => params?.slug },
    HelpArticleV2: { load: () => import('./HelpArticleScreenV2'), getId: (params) => params?.slug },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
