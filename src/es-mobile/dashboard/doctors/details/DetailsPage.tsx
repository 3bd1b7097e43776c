import type { ReactNode } from 'react'
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { Button, ListItem, Text } from '@/design-system'
import { openLocationOnMap } from '@/shared/common-mobile/places/openLocationOnMap'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { CoverageBanner } from '../../../member/CoverageBanner'
import { useIsInNetwork } from '../../../member/enrollments'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { useOpen, useT } from '../../../typed'
import { useDoctorSearchFilters } from '../filters/useDoctorSearchFilters'
import { findBookableActivity } from '../results/activities'
import { formatDistanceTo, formatRating } from '../results/labels'
import {
  formatDoctorSearchResultAddress,
  getClinicName,
  getDoctorEmoji,
  joinPresent,
  useDoctorNameFormatter,
} from '../results/presentation'
import { useClinicAdvice } from '../results/useClinicAdvice'
import { useDoctor } from '../results/useDoctor'
import { useWarnedCall } from '../results/WarningPhoneModal'
import { ResultHeader } from '../search/ResultHeader'
import { isUrgentCare, specialtiesOf } from '../specialties/specialties'
import { NextAvailability } from './NextAvailability'

export interface Details {
  doctor: DoctorSearchResult
  /** The specialty that was searched for, when this doctor or clinic has it. */
  specialtyCode?: string
  /** Starts a call, after the warning. */
  call(phoneNumber: string): void
}

/** What a doctor's page and a clinic's have in common: the name, the next slot, the address and the way to book. */
export function DetailsPage({
  doctorId,
  children,
}: {
  doctorId: string
  children(details: Details): ReactNode
}) {
  const t = useT()
  const open = useOpen()
  const { format } = useDoctorNameFormatter()
  const isInNetwork = useIsInNetwork()
  const { medicalSpecialty, selectedLocation } = useDoctorSearchFilters()
  const { doctor, isLoading, error, refetch } = useDoctor(doctorId)
  const { atClinic } = useClinicAdvice(doctor?.clinicOrigin, medicalSpecialty?.code)
  const { call, warning } = useWarnedCall({
    networkOrigin: doctor?.clinicOrigin,
    specialtyCode: medicalSpecialty?.code,
  })

  if (isLoading) return <LoadingScreenContainer />
  if (!doctor) return <EsErrorScreen error={error} showLogoutButton={false} onPress={() => void refetch()} />

  const { phone } = doctor
  const specialtyCode = doctor.specialtyCodes.find((code) => code === medicalSpecialty?.code)
  // Whoever isn't covered here can't book, but may call.
  const activity = isInNetwork === false ? null : findBookableActivity(doctor, specialtyCode)
  // Without a specialty, the booking begins by asking for one.
  const book = activity && open('Booking', { doctorId, activityId: specialtyCode && activity.id })
  const address = formatDoctorSearchResultAddress(doctor)
  const clinic = !doctor.isPointOfService && getClinicName(doctor)

  return (
    <>
      <ScreenContainer
        title={format(doctor)}
        titleEmoji={getDoctorEmoji(doctor)}
        subtitle={joinPresent([specialtiesOf(doctor, t), formatRating(doctor)], ' • ')}
        navProps={{ banner: <CoverageBanner /> }}
        footerElement={
          book ? (
            <Button onPress={book}>{t('app:doctorDetails.book')}</Button>
          ) : (
            phone && (
              <Button icon="Phone" onPress={() => call(phone)}>
                {t('app:doctorDetails.call')}
              </Button>
            )
          )
        }
      >
        {activity && <NextAvailability activityId={activity.id} />}
        {address ? (
          <>
            <ResultHeader title={t('app:doctorDetails.address')} />
            <ListItem
              title={address}
              subtitle={joinPresent([clinic, formatDistanceTo(doctor, selectedLocation?.geocode)], ' • ')}
              decorProps={{ type: 'icon', visual: 'MapLocation', size: 'size32', variant: 'action' }}
              onPress={() => void openLocationOnMap(doctor.geoloc, address)}
            />
          </>
        ) : null}
        {/* Nobody calls an emergency room before they go there, and nobody should ask for its price first. */}
        {isUrgentCare(medicalSpecialty) && isInNetwork && <Text>{atClinic}</Text>}
        {children({ doctor, specialtyCode, call })}
      </ScreenContainer>
      {warning}
    </>
  )
}
