import type { Feature } from '@/shared/common-mobile/app/feature'

export interface SpaceRoutes {
  /** Once there is the key `spaceId`, it counts, whatever it holds. */
  SpaceScreen: { spaceId?: string | null; spaceSlug?: string }
  /** Without a space when a professional has sent the video. */
  SpaceVideoPlayer: { videoId: string; spaceSlug?: string }
  SpaceBookScreen: { bookId: string; spaceSlug: string }
}

/** Health spaces: one topic, with all that helps with it. */
export const spaces: Feature<SpaceRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    SpaceScreen: {
      load: () => import('./SpaceScreen'),
      getId: ({ spaceId, spaceSlug }) => spaceId ?? spaceSlug,
      trackingId: ({ spaceId, spaceSlug }) => spaceId ?? spaceSlug,
    },
    SpaceVideoPlayer: () => import('./SpaceVideoPlayerScreen'),
    SpaceBookScreen: () => import('./SpaceBookScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
