import { formatDay, parseDate } from '@/foundation/dates'
import type { Language, Translate } from '@/foundation/texts'
import { formatMonthDay, getDaysUntil } from '../../calendar'

type Key =
  | 'walkingChallenge:splashScreen.titlePrelaunchSoon'
  | 'walkingChallenge:splashScreen.titlePrelaunchDay'
  | 'walkingChallenge:common.nextDay'
  | 'walkingChallenge:common.onDay'

interface Launch {
  company: string
  launchDay?: string | null
}

const A_WEEK = 7

/** Says when the challenge begins. Within a week the weekday tells it best, and a day that has passed tells nothing. */
export function getLaunchTitle({ company, launchDay }: Launch, language: Language, t: Translate<Key>) {
  const days = launchDay ? getDaysUntil(launchDay) : -1
  if (!launchDay || days < 0) return t('walkingChallenge:splashScreen.titlePrelaunchSoon', { company })
  const day =
    days <= A_WEEK
      ? t('walkingChallenge:common.nextDay', { day: formatDay(launchDay, 'weekday', language) })
      : t('walkingChallenge:common.onDay', { day: formatMonthDay(parseDate(launchDay), language) })
  return t('walkingChallenge:splashScreen.titlePrelaunchDay', { company, day })
}
