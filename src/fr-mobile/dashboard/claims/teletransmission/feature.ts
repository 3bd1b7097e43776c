import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  NoTeletransmissionHelp: undefined
  SolveOverlappingOnAmeli: { isKivoFirst: boolean } | undefined
  SurcoNoTeletransmissionHelp: undefined
  TeletransmissionHelp: { insuranceProfileId: Id }
}

export const teletransmission: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    NoTeletransmissionHelp: () => import('./NoTeletransmissionHelpScreen'),
    SolveOverlappingOnAmeli: () => import('./SolveOverlappingOnAmeliScreen'),
    SurcoNoTeletransmissionHelp: () => import('./SurcoNoTeletransmissionHelpScreen'),
    TeletransmissionHelp: () => import('./TeletransmissionHelpScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('solveOverlappingOnAmeliLink', '/solve-overlapping-on-ameli', {
      name: 'SolveOverlappingOnAmeli',
    }),
  ],
}
