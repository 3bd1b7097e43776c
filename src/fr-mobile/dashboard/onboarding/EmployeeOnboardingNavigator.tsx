import { useFocusEffect, useNavigationState } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { Screen } from '@/design-system'
import { backKey } from '@/platform/backKey'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { SepaDocumentToSignProvider } from '../../signing/SepaDocumentToSign'
import type { FrScreen } from '../../typed'
import { FinishingContext } from './finishing'
import { OnboardingError } from './OnboardingError'
import { useResumeOnboardingStateQuery } from './useResumeOnboardingStateQuery'

export default function EmployeeOnboardingNavigator({ route }: FrScreen<'EmployeeOnboarding'>) {
  const resume = useResumeOnboardingStateQuery()
  const finishingRef = useRef(false)
  const hasAccount = useCapabilitiesQuery(useCurrentUserId()).data?.dashboard === true
  // While there is nothing to answer, whoever has a cover can go back to it.
  const canLeave = hasAccount && !resume.data
  useStayInside(route.key, !canLeave)

  if (resume.data)
    return (
      <FinishingContext value={finishingRef}>
        <SepaDocumentToSignProvider>
          <Stack first={route.params?.debug} />
        </SepaDocumentToSignProvider>
      </FinishingContext>
    )
  const leftItem = canLeave ? <Screen.BackButton visual="Close" /> : null
  if (resume.isInitialLoading) return <LoadingScreenContainer leftItem={leftItem} />
  return <OnboardingError leftItem={leftItem} error={resume.error} refresh={resume.refetch} />
}

/** Back leads from step to step, but not out: the gate would only lead here again. */
function useStayInside(key: string, isNeeded: boolean) {
  const isAtStart = useNavigationState(
    ({ routes }) => !routes.find((route) => route.key === key)?.state?.index,
  )
  const isHeld = isNeeded && isAtStart
  useFocusEffect(useCallback(() => (isHeld ? backKey.take(() => {}) : undefined), [isHeld]))
}
