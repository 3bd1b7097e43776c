import { sampleRoutes } from '@test/routes/samples'
import { spaces } from './feature'

export const samples = sampleRoutes(spaces, {
  SpaceVideoPlayer: { videoId: 'v-1', spaceSlug: 'sleep' },
  SpaceBookScreen: { bookId: 'bk-1', spaceSlug: 'sleep' },
})
