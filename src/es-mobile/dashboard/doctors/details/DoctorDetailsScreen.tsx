import { ListItem, Text } from '@/design-system'
import { GoogleSearchActionButton } from '@/shared/common-mobile/contact-rows/GoogleSearchActionButton'
import { useEsNavigation, useT, type EsScreen } from '../../../typed'
import { setFilterMedicalSpecialty } from '../filters/useDoctorSearchFilters'
import { getDisplayableLanguages } from '../results/labels'
import { formatDoctorName, joinPresent } from '../results/presentation'
import { ResultHeader } from '../search/ResultHeader'
import { PSYCHIATRY_CODE, PSYCHOLOGY, specialtyName } from '../specialties/specialties'
import { DetailsPage, type Details } from './DetailsPage'

export default function DoctorDetailsScreen({ route }: EsScreen<'DoctorDetails'>) {
  return (
    <DetailsPage doctorId={route.params.doctorId}>{(details) => <AboutDoctor {...details} />}</DetailsPage>
  )
}

function AboutDoctor({ doctor }: Details) {
  const t = useT()
  const navigation = useEsNavigation()
  const languages = getDisplayableLanguages(doctor.doctorLanguages, t)
  const name = formatDoctorName(doctor)
  const mindCode = doctor.specialtyCodes.find((code) => code === PSYCHOLOGY || code === PSYCHIATRY_CODE)

  function showOtherWays(code: string) {
    const tag = { code, name: specialtyName(code, t) }
    setFilterMedicalSpecialty(tag)
    navigation.navigate('AppointmentTypeScreen', { tag })
  }

  return (
    <>
      {languages ? (
        <>
          <ResultHeader title={t('app:doctorFilters.languages.title')} />
          <Text>{languages}</Text>
        </>
      ) : null}
      {name || mindCode ? <ResultHeader title={t('app:doctorDetails.more')} /> : null}
      <GoogleSearchActionButton
        searchText={name && joinPresent([name, doctor.city], ' ')}
        text={t('app:doctorDetails.webSearch')}
      />
      {mindCode ? (
        <ListItem
          title={t('app:doctorDetails.otherWays')}
          decorProps={{ type: 'icon', visual: 'Lotus', size: 'size32', variant: 'action' }}
          onPress={() => showOtherWays(mindCode)}
        />
      ) : null}
    </>
  )
}
