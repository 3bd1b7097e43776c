import { isSameId, type Id } from '@/api-sdk/core'
import { useAppSelector } from '../../../store/hooks'

/** A signature that the server doesn't know after a day is lost, and the member can sign again. */
const LONGEST_WAIT = 24 * 3600 * 1000

/** Whether the member has lately signed for the leave from this job, also before a restart. */
export const useHasSignedLeave = (employmentId: Id | null | undefined) =>
  useAppSelector(
    ({ signedLeave }) =>
      signedLeave !== null &&
      isSameId(employmentId, signedLeave.employmentId) &&
      Date.now() < signedLeave.time + LONGEST_WAIT,
  )
