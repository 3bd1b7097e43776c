/*
 * Turns the raw values of a doctor result into short texts for the screen: the next free slot,
 * languages, rating and distance. The slot goes in two steps, first to a wording key that needs no
 * translations and then to the translated text. A missing rating or language name is left out
 * rather than shown as a gap.
 */
import { isSameWeek } from 'date-fns/isSameWeek'
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { createDate, formatDate, getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { isDefined } from '@/foundation/isDefined'
import { Logger } from '@/foundation/logger'
import { formatDistance, formatNumber } from '@/foundation/money'
import { currentLocale } from '@/foundation/texts'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { getDistanceFromCoordinatesInM } from '@/shared/common-mobile/places/distances'
import type { EsT } from '../../../typed'
import { joinPresent } from './presentation'

/** How a first free slot is told. Weeks begin on Sunday. */
export function nextAvailabilityWording(date: Date, today: string) {
  // The order of the checks matters: on a Saturday, the next day lies in a new week but is still
  // told as tomorrow.
  const days = getNumberOfDaysBetweenDates(today, date)
  if (days === 0) return 'today'
  if (days === 1) return 'tomorrow'
  if (isSameWeek(date, createDate(today))) return 'onWeekDay'
  // From 6 January, the 21st is 15 days off and gives 2, so inTwoWeeks; the 31st is 25 days off
  // and gives 3, so inMonth.
  const weeks = Math.abs(Math.trunc(days / 7))
  if (weeks < 2) return 'inOneWeek'
  return weeks < 3 ? 'inTwoWeeks' : 'inMonth'
}

export const getNextAvailabilityLabel = (date: Date, today: string, t: EsT) =>
  t(`app:booking.availabilities.${nextAvailabilityWording(date, today)}`, {
    date,
    weekDay: formatDate(date, 'dddd'),
    month: formatDate(date, 'mmmm'),
  })

/** "Español, Inglés & Francés". A language without a name is left out. */
export function getDisplayableLanguages(codes: string[], t: EsT) {
  const names = codes
    .map((code) => t.fromServer(`app:language.${code}`) ?? void Logger.warn(`Unknown language code: ${code}`))
    .filter(isDefined)
  // With a single name the first part is an empty string, which `joinPresent` drops, so no
  // separator is left over.
  return joinPresent([names.slice(0, -1).join(', '), names.at(-1)], ' & ')
}

/** "★ 4.7 (132)", or nothing without a rating. */
export const formatRating = ({ rating, ratingCount }: Pick<DoctorSearchResult, 'rating' | 'ratingCount'>) =>
  typeof rating === 'number'
    ? joinPresent(
        [
          `★ ${formatNumber(rating / 100, currentLocale(), { maximumFractionDigits: 1 })}`,
          typeof ratingCount === 'number' && `(${ratingCount})`,
        ],
        ' ',
      )
    : ''

/** Empty when either end isn't known. */
export const formatDistanceTo = ({ geoloc }: DoctorSearchResult, from?: Coordinates) =>
  formatDistance(getDistanceFromCoordinatesInM(geoloc, from))
