import {
  isNetworkError,
  KeycloakError,
  MFA_PENDING_ERROR_CODE,
  MFA_REQUIRED_ERROR_CODE,
  USER_LOGIN_ERROR_CODE,
  type RequestError,
} from '@/api-sdk/core'

const codeOf = (error: unknown) => (error as RequestError | null | undefined)?.kivocode

export const isInvalidIdentityProviderCredentials = (error: unknown) =>
  error instanceof KeycloakError && error.response.status === 401

export const isInvalidCredentials = (error: unknown) =>
  isInvalidIdentityProviderCredentials(error) || codeOf(error) === USER_LOGIN_ERROR_CODE

export const isPendingMFAError = (error: unknown) => codeOf(error) === MFA_PENDING_ERROR_CODE

export const needsSecondFactor = (error: unknown) =>
  isPendingMFAError(error) || codeOf(error) === MFA_REQUIRED_ERROR_CODE

export function errorTextKey(error: unknown) {
  if (isInvalidCredentials(error)) return 'commonMobile:login.invalidCredentials'
  return isNetworkError(error) ? 'app:errorNetwork' : 'app:errorGeneric'
}
