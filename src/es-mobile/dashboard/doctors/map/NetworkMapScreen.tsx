/*
 * Draws a map of the medical network for the specialty named in the route. The specialty goes into
 * the shared search filters rather than to the map as a prop, while the position is passed down
 * once the question of permission is settled. Until then, a loading screen with the same title
 * stands in.
 */
import { useEffect, useState } from 'react'
import { Screen } from '@/design-system'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import {
  getAndRequestGeolocationPermissions,
  getCurrentCoordinates,
} from '@/shared/common-mobile/places/position'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT, type EsScreen } from '../../../typed'
import { DoctorSearchFilters } from '../filters/DoctorSearchFilters'
import { setFilterMedicalSpecialty } from '../filters/useDoctorSearchFilters'
import { specialtyName } from '../specialties/specialties'
import { NetworkMap } from './NetworkMap'

export default function NetworkMapScreen({ route }: EsScreen<'NetworkMap'>) {
  const t = useT()
  const { code, name } = route.params.specialtyTag
  useEffect(() => setFilterMedicalSpecialty({ code, name }), [code, name])

  // Undefined means still asking. An object whose position is undefined means that the asking is
  // over, and the map is drawn without one.
  const [located, setLocated] = useState<{ position?: Coordinates }>()
  useEffect(() => {
    void getAndRequestGeolocationPermissions().then(async (mayRead) =>
      setLocated({ position: mayRead ? await getCurrentCoordinates() : undefined }),
    )
  }, [])

  const title = specialtyName(code, t, name)
  if (!located) return <LoadingScreenContainer title={title} />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} alwaysShowTitle leftItem={<Screen.BackButton />} />
      <DoctorSearchFilters />
      <NetworkMap position={located.position} />
    </Screen.Container>
  )
}
