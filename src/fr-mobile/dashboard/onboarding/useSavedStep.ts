import { CommonActions } from '@react-navigation/native'
import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useUserQuery } from '@/api-sdk/fr/profile/user'
import { useSendGuard } from '@/foundation/useSendGuard'
import type { Target } from '@/shared/common-mobile/app/feature'
import { getErrorMessage } from '../../identity/apiErrors'
import { useFrNavigation, useT, type FrRoutes } from '../../typed'
import { useLeaveOnceOnboarded } from './finishing'

/** For a step whose answer is sent before the next one opens. */
export function useSavedStep() {
  useLeaveOnceOnboarded()
  const t = useT()
  const navigation = useFrNavigation()
  const readBack = useReadBack()
  const { guard, isSending, failure } = useSendGuard()

  /** `save` gives the step that follows. */
  const answer = (save: () => Promise<Target<FrRoutes>>) =>
    guard(async () => {
      const { name, params } = await save().finally(readBack)
      navigation.dispatch(CommonActions.navigate(name, params))
    })

  return { answer, progress: isSending, apiError: failure ? getErrorMessage(failure, t) : undefined }
}

/** Waits for the records that a save has made stale: the next step, or the next press, begins with them. */
function useReadBack() {
  const sdk = useApiSdk()
  const userId = useCurrentUserId()
  return () =>
    Promise.allSettled([useUserQuery.fetch(sdk, userId), useInsuranceProfileQuery.fetch(sdk, userId)])
}
