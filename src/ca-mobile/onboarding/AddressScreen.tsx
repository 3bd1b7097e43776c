import { OnboardingAddress } from '@/features/onboarding/OnboardingAddress'
import { SavedStepScreen } from './SavedStepScreen'

export default function EmployeeOnboardingAddress() {
  return (
    <SavedStepScreen step="EmployeeOnboardingAddress">
      {({ record, save, progress, apiError }) => (
        <OnboardingAddress
          initialValues={record}
          enableProvince
          submitProgress={progress}
          apiError={apiError}
          onSubmit={(street, city, province, postalCode) =>
            save({
              street: street.trim(),
              city: city.trim(),
              province: province.trim(),
              postalCode: postalCode.trim(),
            })
          }
        />
      )}
    </SavedStepScreen>
  )
}
