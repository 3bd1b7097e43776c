/*
 * Draws one search result, a doctor or a clinic, as a card whose lines and action depend on the
 * specialty searched for. A result with a bookable activity and slots shows those slots; otherwise
 * one button calls the clinic or opens the details. The specialty and the place come from the
 * shared filters and not from the props, so a change of filters renders the card again in spite of
 * `memo`.
 */
import { memo } from 'react'
import type { BookingAvailability } from '@/api-sdk/es/availabilities'
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { useSearchDoctorConfig } from '@/api-sdk/es/medicalNetwork'
import { Button, Card, Emoji, PressArea, Text, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { useDoctorSearchFilters } from '../filters/useDoctorSearchFilters'
import { findBookableActivity } from '../results/activities'
import { formatDistanceTo, formatRating } from '../results/labels'
import { getDoctorsCountInClinic } from '../results/merging'
import { getClinicName, getDoctorEmoji, joinPresent, useDoctorNameFormatter } from '../results/presentation'
import { useOpenDetails } from '../results/useOpenDetails'
import { useWarnedCall } from '../results/WarningPhoneModal'
import { specialtyName } from '../specialties/specialties'
import { BottomSectionWithAvailabilities } from './BottomSectionWithAvailabilities'

/**
 * With times of day chosen, the list passes only the slots at those times, so an empty array
 * doesn't prove that the doctor has none.
 */
interface Props {
  doctor: DoctorSearchResult
  availabilities: BookingAvailability[]
}

/**
 * `memo` compares the props by identity: a card is skipped only while the list passes the same
 * `doctor` object and the same slots array.
 */
export const DoctorItemCard = memo(function DoctorItemCard({ doctor, availabilities }: Props) {
  const t = useT()
  const { format } = useDoctorNameFormatter()
  const openDetails = useOpenDetails()
  const { medicalSpecialty: specialty, selectedLocation } = useDoctorSearchFilters()
  const { specialtiesWithoutDoctors } = useSearchDoctorConfig().data
  const { call, warning } = useWarnedCall({
    networkOrigin: doctor.clinicOrigin,
    specialtyCode: specialty?.code,
  })

  const { isPointOfService, phone } = doctor
  // Without a chosen specialty this is false, so a clinic then offers its doctors and not a call.
  const isClinicWithoutDoctor =
    isPointOfService && !!specialty && specialtiesWithoutDoctors.includes(specialty.code)
  // `||` and not `??`, so that an empty distance text gives way to the city too.
  const where = formatDistanceTo(doctor, selectedLocation?.geocode) || doctor.city
  const activity = findBookableActivity(doctor, specialty?.code)

  // Gives an empty text where a count would mean nothing: no specialty chosen, a clinic listed
  // without doctors, or a result that carries neither counts nor specialty codes.
  // `filter(Boolean)` below then drops the line.
  function doctorsCount() {
    const isKnown = doctor.medicalSpecialtiesWithCounts?.length || doctor.specialtyCodes.length
    if (!specialty || isClinicWithoutDoctor || !isKnown) return ''
    return t('app:doctorMapDoctorsCount', {
      count: getDoctorsCountInClinic(doctor, specialty.code),
      specialtyName: specialtyName(specialty.code, t, specialty.name),
    })
  }

  // A clinic shows its count, then street and distance. A doctor shows clinic, rating and
  // distance, then the street. Each line is also its own React key.
  const lines = isPointOfService
    ? [doctorsCount(), joinPresent([doctor.street, where], ' • ')]
    : [
        joinPresent(
          [getClinicName(doctor) ?? t('app:doctorMapPrivateDoctor'), formatRating(doctor), where],
          ' • ',
        ),
        doctor.street,
      ]
  const clinicAction = isClinicWithoutDoctor ? 'app:call_clinic' : 'app:see_doctors'

  return (
    <>
      <Card role={null} onPress={() => openDetails(doctor)}>
        <VStack gap="$px12">
          <PressArea
            onPress={() => openDetails(doctor)}
            sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px12' }}
          >
            <Emoji visual={getDoctorEmoji(doctor)} size={40} />
            <VStack sx={{ flex: 1 }}>
              <Text weight="medium">{format(doctor)}</Text>
              {lines.filter(Boolean).map((line) => (
                <Text
                  key={line}
                  size="size14"
                  color="grey700"
                  {...(line?.includes('★') && {
                    role: 'img',
                    'aria-label': line.replace('★', t('app:doctorRating')),
                  })}
                >
                  {line}
                </Text>
              ))}
            </VStack>
          </PressArea>
          {activity && availabilities.length > 0 ? (
            <BottomSectionWithAvailabilities
              doctorId={doctor.kivoId}
              activityId={activity.id}
              availabilities={availabilities}
            />
          ) : (
            <Button
              size="md"
              variant="flat"
              onPress={() => (isClinicWithoutDoctor && phone ? call(phone) : openDetails(doctor))}
            >
              {t(isPointOfService ? clinicAction : 'app:see_profile')}
            </Button>
          )}
        </VStack>
      </Card>
      {isClinicWithoutDoctor && phone ? warning : null}
    </>
  )
})
