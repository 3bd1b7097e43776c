import type { SpacesScreen } from './typed'

export default function SpaceScreen(_: SpacesScreen<'SpaceScreen'>) {
  return null
}
