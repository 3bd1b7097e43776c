import { insuredUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import type { UserState } from '@/api-sdk/fr/records/user'

/** The new job, while its cover hasn't begun. An invitation may never be accepted. */
export const findJobToCome = (states: UserState[]) =>
  states.find(({ type, isStarted, isEnded }) => type === 'employee' && !isStarted && !isEnded)

/** The same, while an older cover still runs. Relatives would join that one, and leave with it. */
export const findLaterCover = (states: UserState[]) =>
  states.some(({ type, isActive }) => isActive && insuredUserStates.includes(type))
    ? findJobToCome(states)
    : undefined
