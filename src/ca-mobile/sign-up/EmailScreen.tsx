import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useGetPersonOnboardingCheckEmailQuery, useGetPersonOnboardingQuery } from '@/api-sdk/ca/onboarding'
import { useApiSdk } from '@/api-sdk/core'
import { OnboardingEmail } from '@/features/onboarding/OnboardingEmail'
import { useSendGuard } from '@/foundation/useSendGuard'
import { NoRecordScreen } from '../onboarding/NoRecordScreen'
import { useT, type CaScreen } from '../typed'

export default function EmployeeSignupEmail({ navigation, route }: CaScreen<'EmployeeSignupEmail'>) {
  const t = useT()
  const sdk = useApiSdk()
  const { token } = route.params
  // The sign-up refreshes every query while this screen lies below it, and the invitation is spent by then.
  const { data: personOnboarding, error } = useGetPersonOnboardingQuery(token, { enabled: useIsFocused() })
  const { guard, isSending, failure } = useSendGuard()
  const [isEdited, setIsEdited] = useState(false)

  if (!personOnboarding) {
    const unknown = error?.status === 404 ? t('app:invitation.unknown') : undefined
    return <NoRecordScreen error={error} message={token ? unknown : t('app:invitation.missing')} />
  }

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
