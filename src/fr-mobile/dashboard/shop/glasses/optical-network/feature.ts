import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../../links/memberLink'

interface Routes {
  EyewearOpticalNetwork: undefined
}

/** The partner opticians, and what members pay there. */
export const opticalNetwork: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyewearOpticalNetwork: { load: () => import('./EyewearOpticalNetworkScreen'), in: 'EyewearJourney' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('eyewearOpticalNetworkLink', '/eyewear/optical-network', { name: 'EyewearOpticalNetwork' }),
  ],
}
