// Members' web pages tell an employee how far their own enrolment has come. No app calls it.
import { forCurrentUser, query, url, type Id } from '../core'
import { QueryKeyTag } from './keys'

export const useUserEmployeeOnboardingQuery = forCurrentUser(
  query((userId: Id) => ({
    key: [QueryKeyTag.ProfileApi, 'useUserEmployeeOnboardingQuery', { userId }],
    get: url`/users/${userId}/employee_onboarding`,
  })),
)
