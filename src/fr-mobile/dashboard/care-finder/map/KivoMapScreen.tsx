import { Screen } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { findLabel } from '../labels'
import { useFirstPlace } from '../places/useFirstPlace'
import { CareMap } from './CareMap'
import { MapLocationPicker } from './MapLocationPicker'

export default function KivoMapScreen({ navigation, route }: FrScreen<'KivoMap'>) {
  const t = useT()
  const { place: chosen, isFromLink, ...search } = route.params ?? {}
  const { tag, searchOpticalNetwork } = search
  const first = useFirstPlace()
  const place = chosen ?? first.place
  const speciality = tag && (findLabel('specialityTag', tag, t) ?? (isFromLink ? undefined : tag))
  const title = speciality || t('app:kivoMap.title')
  if (!place && first.isLoading) return <LoadingScreenContainer title={title} />

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} alwaysShowTitle leftItem={<Screen.BackButton />} />
      <MapLocationPicker place={place} onPress={() => navigation.navigate('LocationSearch')} />
      {/* A link may hand this screen another speciality, of which the results so far say nothing. */}
      <CareMap key={`${tag} ${searchOpticalNetwork}`} {...search} place={place} />
    </Screen.Container>
  )
}
