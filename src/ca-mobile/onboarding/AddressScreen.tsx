import { OnboardingAddress } from '@/features/onboarding/OnboardingAddress'
import { SavedStepScreen } from './SavedStepScreen'

/**
 * "M5J 2R5", also without the blank. An employee may be posted abroad, where most codes begin with a digit. Britain's, such
 * as "W1F 9PS", have no C, I, K, M, O or V at the end: "M5J 2RO" is a Canadian one with a letter in place of a nought.
 */
const POSTAL_CODE = /^([a-z]\d[a-z] ?\d[a-z]\d|\d.+|[a-z]{1,2}\d[a-z\d]? ?\d[abd-hjlnp-uw-z]{2})$/i

export default function EmployeeOnboardingAddress() {
  return (
    <SavedStepScreen step="EmployeeOnboardingAddress">
      {({ record, save, progress, apiError }) => (
        <OnboardingAddress
          initialValues={record}
          enableProvince
          postalCodeForm={POSTAL_CODE}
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
