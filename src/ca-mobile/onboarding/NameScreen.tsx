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
          onSubmit={(firstName, lastName) => save({ firstName, lastName })}
        />
      )}
    </SavedStepScreen>
  )
}
