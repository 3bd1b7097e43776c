import { formatDay, parseDate } from '@/foundation/dates'
import type { Language, Translate } from '@/foundation/texts'
import { formatMonthDay, getDaysUntil } from '../../calendar'

type Key =
  | 'walkingChallenge:splashScreen.titlePrelaunchSoon'
  | 'walkingChallenge:splashScreen.titlePrelaunchDay'
  | 'walkingChallenge:splashScreen.titleWithoutCompany'
  | 'walkingChallenge:splashScreen.nextStop'
  | 'walkingChallenge:common.nextDay'
  | 'walkingChallenge:common.onDay'

interface Launch {
  company?: string | null
  launchDay?: string | null
}

const A_WEEK = 7

/** Says when the challenge begins, and where. */
export function getLaunchTitle({ company, launchDay }: Launch, language: Language, t: Translate<Key>) {
  if (!company && !launchDay) return t('walkingChallenge:splashScreen.titleWithoutCompany')
  const day = launchDay && dayInWords(launchDay, language, t)
  const when = day
    ? t('walkingChallenge:splashScreen.titlePrelaunchDay', { day })
    : t('walkingChallenge:splashScreen.titlePrelaunchSoon')
  return company ? `${when} ${t('walkingChallenge:splashScreen.nextStop', { company })}` : when
}

/** Within a week the weekday tells it best, and a day that has passed tells nothing. */
function dayInWords(launchDay: string, language: Language, t: Translate<Key>) {
  const days = getDaysUntil(launchDay)
  if (days < 0) return undefined
  return days <= A_WEEK
    ? t('walkingChallenge:common.nextDay', { day: formatDay(launchDay, 'weekday', language) })
    : t('walkingChallenge:common.onDay', { day: formatMonthDay(parseDate(launchDay), language) })
}
