import { useRef, useState } from 'react'
import { showToast } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { calendar, type CalendarEvent, type DeviceCalendar } from '@/platform/calendar'
import { links } from '@/platform/links'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../typed'
import { BookingSelectCalendarModal } from './BookingSelectCalendarModal'

/** Puts any appointment into the calendar that the member picks. The screen draws `calendarSheet`. */
export function useCalendarChoice(event: CalendarEvent, onChosen?: () => void) {
  const t = useT()
  const [calendars, setCalendars] = useState<DeviceCalendar[]>()
  // The sheet can still be pressed while it closes.
  const isAsking = useRef(false)

  async function addToCalendar() {
    try {
      if (!(await calendar.requestPermission())) {
        const action = {
          label: t('medicalChat:mobileClinicBooking.addToCalendar.openSettings'),
          onPress: () => void links.openSettings(),
        }
        return showToast({
          variant: 'negative',
          message: t('medicalChat:mobileClinicBooking.addToCalendar.toastErrorPermission'),
          action,
        })
      }
      setCalendars(await calendar.listWritable())
      isAsking.current = true
    } catch (error) {
      Logger.error('Booking: Failed to get user calendars', { error })
      tellFailure(error, t('medicalChat:mobileClinicBooking.addToCalendar.toastErrorGetCalendars'))
    }
  }

  function close() {
    isAsking.current = false
    setCalendars(undefined)
  }

  async function addTo(calendarId: string) {
    if (!isAsking.current) return
    close()
    onChosen?.()
    try {
      await calendar.addEvent(calendarId, event)
      showToast({ message: t('medicalChat:mobileClinicBooking.addToCalendar.toastSuccess') })
    } catch (error) {
      Logger.error('Booking: failed to add event to user calendar', { error })
      tellFailure(error, t('medicalChat:mobileClinicBooking.addToCalendar.toastErrorAddEvent'))
    }
  }

  return {
    addToCalendar,
    calendarSheet: (
      <BookingSelectCalendarModal calendars={calendars} onSelectedCalendar={addTo} onClose={close} />
    ),
  }
}
