import type { Feature, LoadScreen, RouteDefinition } from '@/shared/common-mobile/app/feature'

export interface SpaceRoutes {
  /** Once there is the key `spaceId`, it counts, whatever it holds. */
  SpaceScreen: { spaceId?: string | null; spaceSlug?: string | null }
  /** Without a space when a professional has sent the video. */
  SpaceVideoPlayer: { videoId: string; spaceSlug?: string }
  SpaceBookScreen: { bookId: string; spaceSlug: string }
}

/** A country's "SpaceScreen": it provides its own `SpacesContextProvider` around the page. */
export const spaceRoute = (load: LoadScreen): RouteDefinition<SpaceRoutes['SpaceScreen']> => ({
  load,
  // A page that was opened by its id learns its slug, by which programmes lead back to it.
  getId: ({ spaceId, spaceSlug }) => spaceSlug ?? spaceId ?? undefined,
  trackingId: ({ spaceId, spaceSlug }) => spaceId ?? spaceSlug ?? undefined,
})

/** Health spaces: one topic, with all that helps with it. */
export const spaces: Feature<Omit<SpaceRoutes, 'SpaceScreen'>, keyof typeof import('./texts/fr.json')> = {
  routes: {
    SpaceVideoPlayer: () => import('./SpaceVideoPlayerScreen'),
    SpaceBookScreen: () => import('./SpaceBookScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
