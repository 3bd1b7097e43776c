import { useHealthAuthorization } from '../steps/useHealthAuthorization'
import { useStepsCountDataAccessStatus } from '../steps/useStepsCountDataAccessStatus'

/** The phone keeps its steps from the app, or was never asked. False until it has answered. */
export function useAreStepsHidden() {
  const { authorizationStatus, isLoading } = useHealthAuthorization()
  const access = useStepsCountDataAccessStatus()
  return access === 'not_available' || (!isLoading && authorizationStatus === 'unknown')
}
