import { useUpdateUserMutation } from '@/api-sdk/fr/profile/user'
import { isBirthDateMatchingSsn } from '@/api-sdk/fr/ssn'
import { OnboardingBirthdateDate } from '@/features/onboarding/OnboardingBirthdateDate'
import { useT } from '../../../typed'
import { NEW_MEMBER_HELP, OnboardingScreenHelpButton } from '../OnboardingScreenHelpButton'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import { useSavedStep } from '../useSavedStep'

export default function EmployeeOnboardingBirthday() {
  const t = useT()
  const { user, insuranceProfile } = useResumeState()
  const { answer, progress, apiError } = useSavedStep()
  const { mutateAsync: updateUser } = useUpdateUserMutation()

  const save = (birthDate: string) =>
    answer(async () => {
      if (birthDate !== user.birthDate) await updateUser({ userId: user.id, data: { birthDate } })
      return { name: 'EmployeeOnboardingAddress' }
    })

  return (
    <OnboardingBirthdateDate
      navRightItem={<OnboardingScreenHelpButton helpSection={NEW_MEMBER_HELP} />}
      initialValues={{ birthdate: user.birthDate }}
      isSubmitProgress={progress}
      apiError={apiError}
      problemOf={(day) =>
        !isBirthDateMatchingSsn(insuranceProfile?.ssn, day) && t('app:updateBirthDateScreen.error.ssnIssue')
      }
      onSubmit={save}
    />
  )
}
