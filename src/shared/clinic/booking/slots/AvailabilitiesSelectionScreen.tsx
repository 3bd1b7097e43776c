import { differenceInMinutes } from 'date-fns/differenceInMinutes'
import { useState } from 'react'
import { Screen } from '@/design-system'
import { withArticle } from '@/foundation/strings'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { getMedicalAdminName } from '../../team/names'
import { useT, type ClinicScreen } from '../../typed'
import { useBookingConfiguration } from '../BookingConfiguration'
import { LoadFailureScreen } from '../LoadFailureScreen'
import { useLeadOn } from '../useLeadOn'
import { DateSelector } from './DateSelector'
import { LoadingSlots } from './LoadingSlots'
import { getSlotDayKey, type AvailabilitySlot } from './slots'
import { useSlotOffer } from './useSlotOffer'

/** Every way into a booking leads here, so here is asked whom it is for. */
export default function AvailabilitiesSelectionScreen(screen: ClinicScreen<'AvailabilitiesSelection'>) {
  const { navigation, route } = screen
  const people = useBookingConfiguration().usersToBookFor?.[route.params.sessionType]
  const [isAlone, setIsAlone] = useState(false)
  const mustAsk = people && !isAlone && route.params.bookedForUser === undefined
  const hasChoice = Boolean(mustAsk && people.data?.length)
  // A saved list may lack a newborn, so only a fresh one says that there is nobody.
  if (mustAsk && people.data?.length === 0 && !people.isFetching) setIsAlone(true)
  useLeadOn(hasChoice, () => navigation.replace('BookForUserPicker', route.params))

  if (hasChoice) return <LoadingScreenContainer />
  if (mustAsk) return <PendingPage queries={[people]} />
  // The page may have been open for somebody else or another kind of session, whose first free day was another.
  const { medicalAdminIds, sessionType } = route.params
  return <Slots key={[...medicalAdminIds, sessionType].join()} {...screen} />
}

function Slots({ navigation, route }: ClinicScreen<'AvailabilitiesSelection'>) {
  const t = useT()
  const { medicalAdminIds } = route.params
  const { medicalAdmins, slots, isLoading, isIncomplete, stepAfter, refetch } = useSlotOffer(route.params)
  const [day, setDay] = useState<Date | null>(null)
  // The last slot of the chosen day may have gone to somebody else.
  const selectedDay =
    day && slots.some(({ start }) => getSlotDayKey(start) === getSlotDayKey(day)) ? day : null

  if (!isLoading && isIncomplete && slots.length === 0)
    return (
      <LoadFailureScreen
        title={t('medicalChat:mobileClinicBooking.availabilities.failed')}
        onRetry={refetch}
      />
    )

  function choose(slot: AvailabilitySlot) {
    const step = stepAfter(slot)
    if (step) navigation.navigate(...step)
  }

  const [medicalAdmin] = medicalAdmins
  const [first] = slots
  const duration = route.params.sessionDuration ?? (first && differenceInMinutes(first.end, first.start))
  const subtitle =
    medicalAdminIds.length > 1
      ? t('medicalChat:mobileClinicBooking.availabilities.withAnybody', { duration })
      : medicalAdmin &&
        t('medicalChat:mobileClinicBooking.availabilities.with', {
          duration,
          name: withArticle(getMedicalAdminName(medicalAdmin, t)),
        })
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.Title
        title={t('medicalChat:mobileClinicBooking.availabilities.title')}
        subtitle={duration ? subtitle : undefined}
      />
      {isLoading ? (
        <LoadingSlots />
      ) : (
        <DateSelector slots={slots} selectedDay={selectedDay} onDayChange={setDay} onSelectSlot={choose}>
          {isIncomplete && (
            <IncompleteNotice
              message={t('medicalChat:mobileClinicBooking.availabilities.incomplete')}
              onRetry={refetch}
            />
          )}
        </DateSelector>
      )}
    </Screen.Container>
  )
}
