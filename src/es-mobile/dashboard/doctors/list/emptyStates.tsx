/*
 * Tells the member why the list is empty, and offers a way on. `NoResultsFound` looks at the
 * filters first, and without any it offers an emergency call for urgent care or the support chat
 * for other care. `DoctorsNotBookableOnlineFound` is for results that only the online booking
 * filter hides. Buttons that loosen the filters write to the shared values, which the list reads,
 * so nothing has to be handed back to it.
 */
import { Button, Card, Plimsy, Screen, Text, VStack, type Expression } from '@/design-system'
import { dial } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT } from '../../../typed'
import { TravelAssistanceRow } from '../../coverage/travel/TravelAssistanceRow'
import { hasActiveFilters } from '../filters/filterRules'
import { NO_FILTERS, setFilters, useDoctorSearchFilters } from '../filters/useDoctorSearchFilters'
import { joinPresent } from '../results/presentation'
import { EMERGENCY_NUMBER, isUrgentCare } from '../specialties/specialties'

/** Opens the support chat with a message that names what was searched for, and where. */
function useAskConcierge() {
  const t = useT()
  const { medicalSpecialty, selectedLocation: place } = useDoctorSearchFilters()
  const { displayIntercomComposer } = useDisplayIntercom()
  // The member's own position has neither label, so there is no place to name in the message.
  const address = joinPresent([place?.label, place?.subLabel], ', ')
  return () =>
    displayIntercomComposer(
      t('app:no_search_results.concierge_help', { specialty: medicalSpecialty?.name, address }),
    )
}

interface OfferProps {
  face: Expression
  title?: string
  text: string
  action: string
  onPress(): void
}

/**
 * Without a title there is no heading and the face is smaller, as in the cards that stand two to a
 * screen. `flexGrow` lets the offer fill its parent and centre itself in it.
 */
function Offer({ face, title, text, action, onPress }: OfferProps) {
  return (
    <VStack
      gap="$px12"
      sx={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: '$px16' }}
    >
      <Plimsy color="green" expression={face} size={title ? '$px64' : '$px48'} />
      {title ? (
        <Text role="heading" aria-level={2} size="size18" weight="medium" textAlign="center">
          {title}
        </Text>
      ) : null}
      <Text textAlign="center">{text}</Text>
      <Button size="sm" variant="secondary" onPress={onPress}>
        {action}
      </Button>
    </VStack>
  )
}

/**
 * Clearing merges `NO_FILTERS` into the current values. It names neither specialty nor place, so
 * both stay and the same search runs again without the other filters.
 */
export function NoResultsFound() {
  const t = useT()
  const filters = useDoctorSearchFilters()
  const askConcierge = useAskConcierge()
  // For urgent care the hook reports online booking as off and no times, whatever is stored.
  // Online booking alone therefore can't lead an emergency search here, and the member gets the
  // call below.
  if (hasActiveFilters(filters))
    return (
      <Offer
        face="think"
        title={t('app:no_search_results_with_filters.no_doctors_found')}
        text={t('app:no_search_results_with_filters.adjust_filters')}
        action={t('app:no_search_results_with_filters.clear_filters')}
        onPress={() => setFilters(NO_FILTERS)}
      />
    )
  return (
    <>
      {isUrgentCare(filters.medicalSpecialty) ? (
        // The support may answer days later.
        <Offer
          face="think"
          title={t('app:no_search_results.no_emergency_room')}
          text={t('app:no_search_results.help_in_emergency')}
          action={t('app:appointmentTypeScreen.emergencyCall.title')}
          onPress={() => dial(EMERGENCY_NUMBER)}
        />
      ) : (
        <Offer
          face="think"
          title={t('app:no_search_results.no_doctors_found')}
          text={t('app:no_search_results.help_finding_doctor')}
          action={t('app:no_search_results.find_a_doctor')}
          onPress={askConcierge}
        />
      )}
      {/* The network ends at the border, and "Near me" doesn't. */}
      <Screen.Wrapper>
        <TravelAssistanceRow />
      </Screen.Wrapper>
    </>
  )
}

/** There are results, but none has a slot: the member calls one of them, or lets us book. */
export function DoctorsNotBookableOnlineFound({ count }: { count: number }) {
  // The first button clears the times together with online booking: `filterDoctorByTimeFilters`
  // drops those without a slot, so with a time left the list would be empty again. `count` is the
  // number of merged results, which are what the list shows after that.
  const t = useT()
  const askConcierge = useAskConcierge()
  return (
    <Screen.ScrollView contentContainerStyle={{ flexGrow: 1, gap: 12, padding: 16 }}>
      <Card backgroundColor="grey50" sx={{ flexGrow: 1 }}>
        <Offer
          face="happy"
          text={t('app:we_found_doctors_not_bookable_online', { count })}
          action={t('app:show_doctors', { count })}
          onPress={() => setFilters({ onlineBooking: false, time: [] })}
        />
      </Card>
      <Card backgroundColor="grey50" sx={{ flexGrow: 1 }}>
        <Offer
          face="think"
          text={t('app:offline_only_concierge.help_booking')}
          action={t('app:offline_only_concierge.book_appointment')}
          onPress={askConcierge}
        />
      </Card>
    </Screen.ScrollView>
  )
}
