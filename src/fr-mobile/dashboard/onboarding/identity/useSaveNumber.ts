import { isApiError } from '@/api-sdk/core'
import { SSN_ALREADY_EXISTS_ERROR_CODE } from '@/api-sdk/fr/enums/errorCodes'
import { useSavedStep } from '../useSavedStep'
import type { IdentityChanges } from './changes'
import { useSaveUserAndSsnMutation } from './useSaveUserAndSsnMutation'

/** For both ways to give a number. One that another account holds leads to the question whose that is. */
export function useSaveNumber() {
  const { answer, ...step } = useSavedStep()
  const save = useSaveUserAndSsnMutation()

  const saveNumber = (changes: IdentityChanges) =>
    answer(async () => {
      try {
        await save(changes)
      } catch (error) {
        const ssn = changes.profile?.ssn
        if (!ssn || !isApiError(error) || error.kivocode !== SSN_ALREADY_EXISTS_ERROR_CODE) throw error
        return { name: 'EmployeeOnboardingKnownSSN', params: { ssn } }
      }
      return { name: 'EmployeeOnboardingBirthday' }
    })

  return { ...step, saveNumber }
}
