import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  ClinicPresentation: undefined
}

export const clinicPresentation: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { ClinicPresentation: () => import('./ClinicPresentationScreen') },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [memberLink('clinicPresentationLink', '/clinic/presentation', { name: 'ClinicPresentation' })],
}
