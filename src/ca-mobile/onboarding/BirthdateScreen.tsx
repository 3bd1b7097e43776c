import { OnboardingBirthdateDate } from '@/features/onboarding/OnboardingBirthdateDate'
import { SavedStepScreen } from './SavedStepScreen'

export default function EmployeeOnboardingBirthdate() {
  return (
    <SavedStepScreen step="EmployeeOnboardingBirthdate">
      {({ record, save, progress, apiError }) => (
        <OnboardingBirthdateDate
          initialValues={record}
          isSubmitProgress={progress}
          apiError={apiError}
          onSubmit={(birthdate) => save({ birthdate })}
        />
      )}
    </SavedStepScreen>
  )
}
