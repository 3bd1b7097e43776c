import type { SpacesScreen } from './typed'

export default function SpaceBookScreen(_: SpacesScreen<'SpaceBookScreen'>) {
  return null
}
