import { listedSoFar } from '@/api-sdk/core'
import { useNetworkDoctorsQuery } from '@/api-sdk/es/medicalNetwork'
import { ListItem, Loader } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { formatSpanishPhoneNumber } from '../../../formats/phoneNumbers'
import { InlineError } from '../../../screens/InlineError'
import { useT, type EsScreen } from '../../../typed'
import { hasBooking } from '../results/activities'
import { DoctorClinicListItem } from '../results/DoctorClinicListItem'
import { clinicZirIdsOf } from '../results/merging'
import { useOpenDetails } from '../results/useOpenDetails'
import { ResultHeader } from '../search/ResultHeader'
import { specialtiesOf } from '../specialties/specialties'
import { DetailsPage, type Details } from './DetailsPage'

export default function ClinicDetailsScreen({ route }: EsScreen<'ClinicDetails'>) {
  return (
    <DetailsPage doctorId={route.params.doctorId}>
      {(details) => (
        <>
          <Phones {...details} />
          <Doctors {...details} />
        </>
      )}
    </DetailsPage>
  )
}

function Phones({ doctor: clinic, call }: Details) {
  const t = useT()
  const phones =
    clinic.phoneNumbersToSpecialties ?? (clinic.phone ? [[clinic.phone, clinic.specialties] as const] : [])
  if (!phones.length) return null
  return (
    <>
      <ResultHeader title={t('app:clinicDetails.phones')} />
      {phones.map(([phone, specialties]) => (
        <ListItem
          key={phone}
          hideCaret
          title={formatSpanishPhoneNumber(phone)}
          subtitle={specialtiesOf(clinic, t, specialties)}
          decorProps={{ type: 'icon', visual: 'Phone', size: 'size32', variant: 'action' }}
          onPress={() => call(phone)}
        />
      ))}
    </>
  )
}

function Doctors({ doctor: clinic, specialtyCode }: Details) {
  const t = useT()
  const openDetails = useOpenDetails()
  const answers = useNetworkDoctorsQuery.many(
    clinicZirIdsOf(clinic).map((clinicZirId) => ({ clinicZirId, specialtyCode })),
  )
  const doctors = [
    ...new Map(
      answers.flatMap(({ data }) => listedSoFar(data)).map((doctor) => [doctor.kivoId, doctor]),
    ).values(),
  ]
  const isLoading = answers.some((answer) => answer.isLoading)
  const failed = answers.filter(({ data, isError }) => isError && !data)
  if (!doctors.length && !isLoading && !failed.length) return null
  return (
    <>
      <ResultHeader title={t('app:doctorSearchResults.doctors')} />
      {doctors.map((doctor) => (
        <DoctorClinicListItem
          key={doctor.kivoId}
          doctorSearchResult={doctor}
          hasOnlineBooking={hasBooking(doctor, specialtyCode)}
          onPress={() => openDetails(doctor)}
        />
      ))}
      {isLoading && <Loader color="brand" sx={{ alignSelf: 'center' }} />}
      {failed.length > 0 && (
        <InlineError onPress={() => Promise.all(failed.map(({ refetch }) => refetch()))} />
      )}
      {answers.some(({ isIncomplete }) => isIncomplete) && (
        <IncompleteNotice onRetry={() => Promise.all(answers.map(({ refetch }) => refetch()))} />
      )}
    </>
  )
}
