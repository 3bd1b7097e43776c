import { Keyboard, Platform } from 'react-native'
import type { ExecutantSpeciality } from '@/api-sdk/fr/records/healthProfessional'
import { Screen } from '@/design-system'
import { useT, type FrScreen } from '../../../typed'
import { useOpenSearchResult } from '../map/useOpenSearchResult'
import { HealthProfessionalSearch } from './HealthProfessionalSearch'
import { tagOf } from './tags'

export default function KivoMapSearchScreen({ navigation }: FrScreen<'KivoMapSearch'>) {
  const t = useT()
  const openResult = useOpenSearchResult('live_search_result_list_item')

  function openMap(speciality: ExecutantSpeciality) {
    if (Platform.OS === 'android') Keyboard.dismiss()
    navigation.navigate('KivoMap', {
      tag: tagOf(speciality),
      searchOpticalNetwork: speciality.searchOpticalNetwork,
    })
  }
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('app:kivoMapSearchScreen.title')}
        alwaysShowTitle
        leftItem={<Screen.BackButton />}
      />
      <HealthProfessionalSearch
        placeholderLabel={t('app:kivoMapSearchScreen.placeholder')}
        onResultPress={openResult}
        onTagPress={openMap}
      />
    </Screen.Container>
  )
}
