import { OnboardingName } from '@/features/onboarding/OnboardingName'
import { SavedStepScreen } from './SavedStepScreen'

export default function EmployeeOnboardingName() {
  return (
    <SavedStepScreen step="EmployeeOnboardingName">
      {({ record, save, progress, apiError }) => (
        <OnboardingName
          initialValues={{ ...record, email: record.invitationEmail }}
          submitProgress={progress}
          apiError={apiError}
          // Keyboards add a blank to what they complete.
          onSubmit={(firstName, lastName) => save({ firstName: firstName.trim(), lastName: lastName.trim() })}
        />
      )}
    </SavedStepScreen>
  )
}
