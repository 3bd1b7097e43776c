import { useCallback } from 'react'
import { createDate, type DateValue } from '@/foundation/dates'
import { useLanguage } from '@/foundation/texts'
import { localizeDate } from '../../localizeDate'
import { useT } from '../../typed'

interface SessionDate {
  date: DateValue
  options?: { showDate?: boolean; showTime?: boolean; showYear?: boolean; separatorLabel?: string }
}

/** Gives `localizeSessionDate`: "lundi, 4 janvier 2027 à 09:00", in the phone's time zone. */
export function useLocalizeDate() {
  const t = useT()
  const language = useLanguage()
  return useCallback(
    function localizeSessionDate({ date, options = {} }: SessionDate) {
      const { showDate = true, showTime = true, showYear = true, separatorLabel } = options
      const parts = ['EEEE, d', 'MMMM', ...(showYear ? ['yyyy'] : [])]
      const day = showDate ? localizeDate(date, parts.join(language === 'es' ? " 'de' " : ' '), language) : ''
      if (!showTime) return day
      // The hour picks the wording: Spanish says "a la 1" and "a las 2".
      const count = createDate(date).getHours()
      const separator = separatorLabel || t('medicalChat:date.dateTimeSeparator', { count })
      return `${day} ${separator} ${localizeDate(date, 'HH:mm', language)}`.trimStart()
    },
    [language, t],
  )
}
