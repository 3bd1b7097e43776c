import { sampleRoutes } from '@test/routes/samples'
import { videos } from './feature'

export const samples = sampleRoutes(videos, {
  PreventionArticleVideoPlayer: { lessonId: 'l-2', spaceId: 'sp-2', spaceSlug: 'sleep' },
  VideoPlayer: { videoId: 'v-1' },
})
