import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useGetPersonOnboardingCheckEmailQuery, useGetPersonOnboardingQuery } from '@/api-sdk/ca/onboarding'
import { useApiSdk } from '@/api-sdk/core'
import { OnboardingEmail } from '@/features/onboarding/OnboardingEmail'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useT, type CaScreen } from '../typed'
import { NoInvitationScreen } from './NoInvitationScreen'

export default function EmployeeSignupEmail({ navigation, route }: CaScreen<'EmployeeSignupEmail'>) {
  const t = useT()
  const sdk = useApiSdk()
  const { token } = route.params
  // The sign-up refreshes every query while this screen lies below it, and the invitation is spent by then.
  const {
    data: personOnboarding,
    error,
    refetch,
  } = useGetPersonOnboardingQuery(token, { enabled: useIsFocused() })
  const { guard, isSending, failure } = useSendGuard()
  const [isEdited, setIsEdited] = useState(false)

  if (!personOnboarding) return <NoInvitationScreen {...{ token, error, refetch }} />

  const check = (email: string) =>
    guard(async () => {
      setIsEdited(false)
      await useGetPersonOnboardingCheckEmailQuery.fetch(sdk, token, email)
      navigation.navigate('EmployeeSignupPassword', { email, token, personOnboarding })
    })

  return (
    <OnboardingEmail
      memberType="employee"
      progress={isSending}
      apiError={!isEdited && t.error(failure)}
      setApiError={() => setIsEdited(true)}
      onSubmit={check}
    />
  )
}
