import type { Feature } from '@/shared/common-mobile/app/feature'

export const landing: Feature<{ Landing: undefined }, keyof typeof import('./texts/es.json')> = {
  when: 'signedOut',
  routes: { Landing: () => import('./EsLandingScreen') },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
  // The site sends people to the stores by these. Whoever follows one here has the app already.
  links: ['/mobile-app', '/ios', '/android'].map((path) => ({ name: 'ignoreLink', path, open() {} })),
}
