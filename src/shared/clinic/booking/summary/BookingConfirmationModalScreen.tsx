/*
 * Tells the member that the session is booked, with whom and when, and offers to add it to the
 * calendar. Confirming, closing the sheet and the Android back handler all lead to endFlow, which
 * runs once, closes the sheet and then goes to the exit screen given by the booking configuration.
 * The calendar sheet is rendered inside this one and leaves the flow open.
 */
import { useRef } from 'react'
import { BottomSheet, Box, Button, HeadingNext, Icon, Text, VStack } from '@/design-system'
import { createDate, formatDayTime } from '@/foundation/dates'
import { fullNameOf, withArticle } from '@/foundation/strings'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type ClinicScreen } from '../../typed'
import { useBookingConfiguration } from '../BookingConfiguration'
import { useAddToCalendar } from '../calendar/useAddToCalendar'
import { ExpertAvatar } from './ExpertAvatar'
import { useExpert } from './useSession'

/** iOS can't close a modal and the stack below it in one go. */
const SHEET_CLOSES_MS = 100

export default function BookingConfirmationModalScreen({
  navigation,
  route: { params },
}: ClinicScreen<'BookingConfirmationModal'>) {
  const { availability, sessionId, sessionType, bookedForUser } = params
  const t = useT()
  const { trackEvent } = useTracking()
  const { exitScreenName } = useBookingConfiguration()
  const { expert } = useExpert(params)
  // The expert may not be there yet. The subtitle further down names them only if there is a name
  // and otherwise uses the text with the date alone.
  const expertFullName = expert?.fullName ?? ''
  const { addToCalendar, calendarSheet } = useAddToCalendar({
    medicalAdminFullName: expertFullName,
    sessionId,
    startDate: createDate(availability.startDate),
    endDate: createDate(availability.endDate),
  })

  // A ref changes at once, without waiting for a render, so a second tap during the closing delay
  // already finds it set.
  const hasEnded = useRef(false)
  function endFlow() {
    if (hasEnded.current) return
    hasEnded.current = true
    trackEvent({ name: 'button_clicked', properties: { name: 'end_therapy_flow' } })
    // The sheet goes first. The timer isn't cleared on unmount, so the exit still follows when
    // this component has gone, and it uses the root navigation instead of this screen's own.
    navigation.goBack()
    // The exit lies below the booking's stack, so going there closes all of its steps.
    setTimeout(() => rootNavigation.navigate(exitScreenName), SHEET_CLOSES_MS)
  }
  // Handing over endFlow makes Android's back lead to the exit as well, instead of back into the
  // steps of a finished booking.
  usePreventNavigatingBack({ customAndroidHandler: endFlow })

  // The flag has to be read before endFlow sets it; read afterwards, it would suppress the
  // confirmation event each time. A confirmation thus tracks two events, the end of the flow and
  // then the confirmation itself.
  function confirm() {
    if (hasEnded.current) return
    endFlow()
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'therapy_confirmation', content: sessionType },
      options: { sendToCustomerIo: true },
    })
  }

  return (
    <BottomSheet.View label={t('medicalChat:mobileClinicBooking.confirmation.title')} onClose={endFlow}>
      <VStack gap="$px8" sx={{ alignItems: 'center', paddingBottom: '$px12' }}>
        <Box sx={{ marginBottom: '$px8' }}>
          <ExpertAvatar expert={expert} size="size84" />
          <Box sx={badge}>
            <Icon visual="RoundedCheck" variant="orange-to-purple" size="size28" />
          </Box>
        </Box>
        <HeadingNext level="h1" size="md" sx={{ textAlign: 'center' }}>
          {t('medicalChat:mobileClinicBooking.confirmation.title')}
        </HeadingNext>
        <Text color="grey800" sx={{ textAlign: 'center' }}>
          {t(`medicalChat:mobileClinicBooking.confirmation.${expertFullName ? 'subtitle' : 'dateOnly'}`, {
            expertFullName: withArticle(expertFullName),
            date: formatDayTime(availability.startDate, 'weekdayDate'),
          })}
        </Text>
        {bookedForUser && (
          <Text weight="medium" sx={{ textAlign: 'center' }}>
            {t('medicalChat:mobileClinicBooking.summary.bookedFor', { name: fullNameOf(bookedForUser) })}
          </Text>
        )}
      </VStack>
      <BottomSheet.Actions>
        <Button size="lg" onPress={addToCalendar}>
          {t('medicalChat:mobileClinicBooking.confirmation.addToCalendar')}
        </Button>
        <Button size="lg" variant="secondary" onPress={confirm}>
          {t('medicalChat:mobileClinicBooking.confirmation.confirm')}
        </Button>
      </BottomSheet.Actions>
      {calendarSheet}
    </BottomSheet.View>
  )
}

/**
 * The icon of 28 with a padding of 4 on both sides makes 36, so a radius of 18 gives a full
 * circle. The negative offsets let it hang over the avatar's corner.
 */
const badge = {
  position: 'absolute',
  right: -8,
  bottom: -8,
  padding: '$px4',
  borderRadius: 18,
  backgroundColor: 'white',
} as const
