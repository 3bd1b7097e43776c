import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  /** A lesson of an article. It goes on where the member has stopped. */
  PreventionArticleVideoPlayer: { lessonId: string; spaceId?: string; spaceSlug?: string }
  VideoPlayer: {
    videoId: string
    hiddenControlsOnStart?: boolean
    /** The card that led here: watching half of the film dismisses it. */
    forYouItemId?: Id
    /** The health programme that opens when the film ends or is closed. */
    programSlug?: string
  }
}

export const videos: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    PreventionArticleVideoPlayer: {
      load: () => import('./PreventionArticleVideoPlayerScreen'),
      as: 'modal',
      getId: ({ lessonId }) => lessonId,
      trackingId: ({ lessonId }) => lessonId,
    },
    VideoPlayer: {
      load: () => import('./VideoPlayerScreen'),
      // A link may come while another film plays.
      getId: ({ videoId }) => videoId,
      trackingId: ({ videoId }) => videoId,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('videoLink', '/video', ({ query }) => ({
      name: 'VideoPlayer',
      params: {
        videoId: query.get('video_id') ?? query.get('datoId') ?? '',
        programSlug: query.get('program_slug') || undefined,
      },
    })),
  ],
}
