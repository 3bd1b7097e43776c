import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'
import type { HealthTabRedirection } from './redirections'
import type { FeedOptions } from './usePromotionals'

interface Routes {
  HealthTab: (Partial<HealthTabRedirection> & FeedOptions) | undefined
  /** What the tab would lead on to, for a member who has something open above the tabs. */
  HealthRedirection: HealthTabRedirection
}

const toProgram = (redirectToParams: HealthTabRedirection<'healthProgram'>['redirectToParams']) => ({
  name: 'HealthTab' as const,
  params: { redirectTo: 'healthProgram' as const, redirectToParams },
})

export const healthTab: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthTab: { load: () => import('./HealthTabScreen'), in: 'Dashboard' },
    HealthRedirection: () => import('./HealthRedirectionScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('healthClinicSubTabLink', '/health/clinic', { name: 'HealthTab' }),
    memberLink('healthPreventionSubTabLink', '/health/prevention', { name: 'HealthTab' }),
    memberLink('healthPartnerLink', '/health/partner', { name: 'HealthTab' }),
    memberLink('virtualClinicLink', '/virtual-clinic', { name: 'HealthTab' }),
    memberLink('smsHealthTabLink', '/sms/health', { name: 'HealthTab' }),
    memberLink('healthProgramLink', '/health-program', ({ query }) => {
      const programSlug = query.get('program') ?? query.get('space') ?? ''
      return toProgram({ programSlug, enroll: query.get('enroll') === 'true' })
    }),
    memberLink('posterBackPainLink', '/poster/back-pain', toProgram({ programSlug: 'back-pain' })),
  ],
}
