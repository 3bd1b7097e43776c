import { EMAIL_TAKEN_ERROR_CODE, isApiError, isLost, isRateLimited, type RequestError } from '@/api-sdk/core'
import * as codes from '@/api-sdk/fr/enums/errorCodes'
import { Logger } from '@/foundation/logger'
import { failureText } from '@/shared/common-mobile/forms/failures'
import type { FrT } from '../typed'

const MESSAGES = {
  [EMAIL_TAKEN_ERROR_CODE]: 'emailAlreadyExists',
  [codes.INVALID_TOKEN_ERROR_CODE]: 'invalidToken',
  [codes.SSN_ALREADY_EXISTS_ERROR_CODE]: 'ssnAlreadyExists',
  [codes.BENEFICIARY_ALREADY_ENROLLED_ERROR_CODE]: 'alreadyEnrolled',
  [codes.CANNOT_CREATE_ENROLLMENT_USER_ALREADY_COVERED_AS_INDIVIDUAL]: 'alreadyCoveredAsIndividual',
  [codes.INVITE_BENEFICIARY_WRONG_ENROLLMENT_TYPE_ERROR_CODE]: 'cannotBeInvited',
  [codes.INVITE_BENEFICIARY_WRONG_POLICY_ERROR_CODE]: 'notOnPolicy',
  [codes.MODEL_VALIDATION_ERROR_CODE]: 'invalidData',
} as const

/** A screen reads its failure at each render, and one line in the log is enough. */
const logged = new WeakSet<object>()

function messageOf(kivocode: number, error: object) {
  if (kivocode in MESSAGES) return MESSAGES[kivocode as keyof typeof MESSAGES]
  if (!logged.has(error)) Logger.error(`Missing error message for kivocode ${kivocode}`)
  logged.add(error)
  return 'unknownError'
}

/** A copy of the error whose `message` a member can read. Without a business code it keeps its own. */
export function getError(apiError: unknown, t: FrT): Partial<RequestError> & { message: string } {
  const error = (apiError ?? {}) as Partial<RequestError>
  if (error.kivocode) return { ...error, message: t(`frShared:apiError.${messageOf(error.kivocode, error)}`) }
  return { ...error, message: error.message ?? t('frShared:apiError.unknownError') }
}

/** The key of the words for an error that has none of its own, and that the connection isn't to blame for. */
export const DEFAULT_ERROR_MESSAGE = 'frShared:apiError.default'

/**
 * What `failureText` says of any failure, with words for each refusal. The client's own messages aren't for members, so
 * one without a business code gets the general words.
 */
export function getErrorMessage(error: unknown, t: FrT) {
  if (isLost(error)) return failureText(error, '')
  if (isRateLimited(error)) return t('frShared:apiError.tooManyAttempts')
  const { kivocode, message } = getError(error, t)
  return kivocode ? message : t(DEFAULT_ERROR_MESSAGE)
}

/** Whatever was thrown, as a record with a business code and a message. */
export function formatApiErrorResponse(thrown: unknown, t: FrT) {
  if (typeof thrown !== 'object' || !thrown)
    return { kivocode: 0, kivodesc: 'unhandled error', message: t(DEFAULT_ERROR_MESSAGE), type: 'unknown' }
  const error = thrown as RequestError
  error.message ||= t(DEFAULT_ERROR_MESSAGE)
  return error
}

/** For a form's `refusals`: the message, when the failure has this code. */
export const refusedWith = (kivocode: number, t: FrT) => (failure: unknown) =>
  isApiError(failure) && failure.kivocode === kivocode && getErrorMessage(failure, t)
