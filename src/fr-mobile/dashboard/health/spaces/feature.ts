import { spaceRoute, type SpaceRoutes } from '@/features/spaces/feature'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

type Routes = Pick<SpaceRoutes, 'SpaceScreen'>

export const healthSpaces: Feature<Routes> = {
  routes: { SpaceScreen: spaceRoute(() => import('./SpaceScreen')) },
  links: [
    memberLink('spaceLink', '/health/space', ({ query }) => ({
      name: 'SpaceScreen',
      params: { spaceId: query.get('space_id') },
    })),
    // Professionals write this one in their messages too. By way of the tab, so that going back leads there.
    memberLink('healthSpaceLink', '/space', ({ query }) => ({
      name: 'HealthTab',
      params: { redirectTo: 'healthSpace', redirectToParams: { spaceSlug: query.get('space') } },
    })),
    memberLink('breathingExerciseLink', '/breathing-exercise', ({ query }) => ({
      name: 'BreathingExercise',
      params: { breathingExerciseId: query.get('id') ?? undefined },
    })),
    memberLink('meditationExerciseLink', '/meditation-exercise', ({ query }) => ({
      name: 'MeditationExercise',
      params: { meditationExerciseId: query.get('id') ?? undefined },
    })),
  ],
}
