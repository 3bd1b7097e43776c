import { addDays } from 'date-fns/addDays'
import { Logger } from '@/foundation/logger'
import { notifications } from '@/platform/notifications'
import type { ClinicT } from '../typed'

/** "08:05" */
export const reminderDateFormatter = (date: Date) => date.toTimeString().slice(0, 5)

/** Only the time of day counts: the sheet may have been open since yesterday. */
export function nextTime(time: Date, now: number) {
  const today = new Date(now).setHours(time.getHours(), time.getMinutes(), 0, 0)
  // A day of the calendar: when the clocks change, the next one comes after 23 or 25 hours.
  return today < now ? addDays(today, 1).getTime() : today
}

const REMINDER = 'prevention_assessment_reminder'

export const cancelReminder = () =>
  notifications
    .cancel(REMINDER)
    .catch((error: unknown) => Logger.warn('Could not drop the reminder', { error }))

export const scheduleReminder = (time: Date, urlScheme: string, t: ClinicT) =>
  notifications.schedule({
    id: REMINDER,
    at: nextTime(time, Date.now()),
    title: t('consent:healthServicesConsentReminderModal.notification.title'),
    body: t('consent:healthServicesConsentReminderModal.notification.body'),
    data: {
      name: REMINDER,
      redirect_deep_link: `${urlScheme}prevention_assessment?is_post_onboarding=true`,
      local: 'true',
    },
    channel: {
      id: 'prevention_assessment',
      name: t('consent:healthServicesConsentReminderModal.notificationChannelName'),
    },
  })
