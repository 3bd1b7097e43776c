import { useFocusEffect, useNavigationState } from '@react-navigation/native'
import { useCallback } from 'react'
import { backKey } from '@/platform/backKey'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { SepaDocumentToSignProvider } from '../../signing/SepaDocumentToSign'
import type { FrScreen } from '../../typed'
import { OnboardingError } from './OnboardingError'
import { useResumeOnboardingStateQuery } from './useResumeOnboardingStateQuery'

export default function EmployeeOnboardingNavigator({ route }: FrScreen<'EmployeeOnboarding'>) {
  useStayInside(route.key)
  const resume = useResumeOnboardingStateQuery()

  if (resume.data)
    return (
      <SepaDocumentToSignProvider>
        <Stack first={route.params?.debug} />
      </SepaDocumentToSignProvider>
    )
  if (resume.isInitialLoading) return <LoadingScreen />
  return <OnboardingError error={resume.error} refresh={resume.refetch} />
}

/** Back leads from step to step, but not out: the gate would only lead here again. */
function useStayInside(key: string) {
  const isAtStart = useNavigationState(
    ({ routes }) => !routes.find((route) => route.key === key)?.state?.index,
  )
  useFocusEffect(useCallback(() => (isAtStart ? backKey.take(() => {}) : undefined), [isAtStart]))
}
