import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  HelpArticleV2: { slug: string }
}

export const help: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HelpArticleV2: { load: () => import('./HelpArticleScreenV2'), getId: (params) => params?.slug },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
