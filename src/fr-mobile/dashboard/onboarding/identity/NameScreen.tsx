import { useUpdateUserMutation } from '@/api-sdk/fr/profile/user'
import { OnboardingName } from '@/features/onboarding/OnboardingName'
import { NEW_MEMBER_HELP, OnboardingScreenHelpButton } from '../OnboardingScreenHelpButton'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import { useSavedStep } from '../useSavedStep'

export default function EmployeeOnboardingName() {
  const { user } = useResumeState()
  const { answer, progress, apiError } = useSavedStep()
  const { mutateAsync: updateUser } = useUpdateUserMutation()

  const save = (firstName: string, lastName: string) =>
    answer(async () => {
      if (firstName !== user.firstName || lastName !== user.lastName)
        await updateUser({ userId: user.id, data: { firstName, lastName } })
      return { name: 'EmployeeOnboardingSSN' }
    })

  return (
    <OnboardingName
      navRightItem={<OnboardingScreenHelpButton helpSection={NEW_MEMBER_HELP} />}
      initialValues={{ ...user, email: user.email ?? undefined }}
      submitProgress={progress}
      apiError={apiError}
      onSubmit={(firstName, lastName) => save(firstName.trim(), lastName.trim())}
    />
  )
}
