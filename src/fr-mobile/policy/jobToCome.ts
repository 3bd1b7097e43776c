import {
  indexUserStates,
  insuredUserStates,
  isUserStateWithCompany,
} from '@/api-sdk/fr/insurance/userStateRules'
import type { UserState } from '@/api-sdk/fr/records/user'

/** The new job, while its cover hasn't begun. An invitation may never be accepted. */
export const findJobToCome = (states: UserState[]) =>
  states.find(({ type, isStarted, isEnded }) => type === 'employee' && !isStarted && !isEnded)

/** Whether any of the member's covers runs, and not only that of the present policy. */
export const hasRunningCover = (states: UserState[]) =>
  states.some(({ type, isActive }) => isActive && insuredUserStates.includes(type))

/** The new job, while an older cover still runs. Relatives would join that one, and leave with it. */
export const findLaterCover = (states: UserState[]) =>
  hasRunningCover(states) ? findJobToCome(states) : undefined

/** The first day at work of whoever has no job today. What a company insures besides health can't begin before it. */
export function getFirstDayAtWork(states: UserState[]) {
  const { active, future } = indexUserStates(states).byStatus
  return active.some(isUserStateWithCompany) ? undefined : future.find(isUserStateWithCompany)?.startDate
}
