import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  KivoMapSearch: undefined
}

export const doctorSearch: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { KivoMapSearch: () => import('./KivoMapSearchScreen') },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('healthDoctorsSubTabLink', '/health/doctors', { name: 'KivoMapSearch' }),
    memberLink('mapLink', '/map', ({ query }) => {
      const tag = query.get('tag')
      return tag ? { name: 'KivoMap', params: { tag, isFromLink: true } } : { name: 'KivoMapSearch' }
    }),
  ],
}
