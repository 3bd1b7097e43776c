/*
 * Shows a space inside the provider that hands this app's prerequisites to the shared space page,
 * which gets the route unchanged.
 */
import SpacePage from '@/features/spaces/SpaceScreen'
import { SpacesContextProvider } from '@/features/spaces/SpacesContext'
import type { FrScreen } from '../../../typed'
import { useSpacesPrerequisites } from './useSpacesPrerequisites'

export default function SpaceScreen({ route }: FrScreen<'SpaceScreen'>) {
  return (
    <SpacesContextProvider prerequisites={useSpacesPrerequisites()}>
      <SpacePage route={route} />
    </SpacesContextProvider>
  )
}
