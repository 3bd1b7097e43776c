import type { SpacesScreen } from './typed'

export default function SpaceVideoPlayerScreen(_: SpacesScreen<'SpaceVideoPlayer'>) {
  return null
}
