import { withArticle } from '@/foundation/strings'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../typed'
import { useGetWebSessionLink } from '../useGetWebSessionLink'
import { useCalendarChoice } from './useCalendarChoice'

interface Session {
  medicalAdminFullName: string
  sessionId: string
  startDate: Date
  endDate: Date
}

/** Adds a video session, with its link, to a calendar. The screen draws `calendarSheet`. */
export function useAddToCalendar({ medicalAdminFullName, sessionId, startDate, endDate }: Session) {
  const t = useT()
  const { trackEvent } = useTracking()
  const sessionLink = useGetWebSessionLink(sessionId)
  return useCalendarChoice(
    {
      title: t('medicalChat:mobileClinicBooking.addToCalendar.calendarEvent.title', {
        fullName: withArticle(medicalAdminFullName),
      }),
      notes: t('medicalChat:mobileClinicBooking.addToCalendar.calendarEvent.description', { sessionLink }),
      url: sessionLink,
      startDate,
      endDate,
    },
    () => trackEvent({ name: 'button_clicked', properties: { name: 'therapy_add_session_to_calendar' } }),
  )
}
