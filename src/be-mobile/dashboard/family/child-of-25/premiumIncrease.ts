import type { BeDependent } from '@/api-sdk/be/records/family'
import type { Id } from '@/api-sdk/core'
import { CHILD_AGE_LIMIT_YEARS } from '@/shared/common-mobile/family/ages'
import { addMonths, addYears, parseDate } from '@/foundation/dates'
import { storage } from '@/foundation/storage'

const seenKey = (dependentUserId: Id) => `USER_HAS_SEEN_PREMIUM_INCREASE_NOTICE${dependentUserId}`

const getHasUserSeenPremiumIncreaseNotice = (dependentUserId: Id) =>
  storage.getObject(seenKey(dependentUserId)) === true

export const setUserHasSeenPremiumIncreaseNotice = (dependentUserId: Id) =>
  storage.setObject(seenKey(dependentUserId), true)

export const ageLimitDay = (birthDate: string) => addYears(parseDate(birthDate), CHILD_AGE_LIMIT_YEARS)

function isAroundAgeLimit(birthDate: string, today: string) {
  const limit = ageLimitDay(birthDate)
  const day = parseDate(today)
  return addMonths(limit, -1) <= day && day <= addMonths(limit, 1)
}

/** The children within a month of the age limit, on either side, of whom the member hasn't been told. */
export const childrenToTellOf = (
  dependents: readonly BeDependent[],
  today: string,
  lastDay?: string | null,
) =>
  dependents.filter(
    ({ type, user: { id, birthDate } }) =>
      type === 'child' &&
      birthDate &&
      isAroundAgeLimit(birthDate, today) &&
      // Nothing changes for a child whose cover ends before.
      (!lastDay || ageLimitDay(birthDate) <= parseDate(lastDay)) &&
      !getHasUserSeenPremiumIncreaseNotice(id),
  )
