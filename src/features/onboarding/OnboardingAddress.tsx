import type { ReactNode } from 'react'
import { TextInput } from '@/design-system'
import { OnboardingAddressFiller } from './fillers'
import { StepForm } from './StepForm'
import { useT } from './typed'
import { useTextFields } from './useTextFields'
import { validateCity, validatePostalCode, validateProvince, validateStreet } from './validators'

type Part = 'street' | 'city' | 'province' | 'postalCode'

interface Props {
  initialValues: Partial<Record<Part, string | null>>
  /** Without it the province is handed back as it came. */
  enableProvince?: boolean
  submitProgress?: boolean
  apiError?: ReactNode
  onSubmit(street: string, city: string, province: string, postalCode: string): void
}

export function OnboardingAddress({
  initialValues,
  enableProvince,
  submitProgress,
  apiError,
  onSubmit,
}: Props) {
  const t = useT()
  const { field, setter, submit } = useTextFields({
    validators: {
      street: validateStreet,
      city: validateCity,
      province: enableProvince ? validateProvince : undefined,
      postalCode: validatePostalCode,
    },
    initialValues,
    progress: submitProgress,
    onSubmit: ({ street, city, province, postalCode }) => onSubmit(street, city, province, postalCode),
  })
  const labelled = (part: Part) => ({
    ...field(part),
    label: t(`onboardingFeature:employeeOnboardingAddressScreen.body.label.${part}`),
  })
  return (
    <StepForm
      emoji="🏠"
      title={t('onboardingFeature:employeeOnboardingAddressScreen.title')}
      description={t('onboardingFeature:employeeOnboardingAddressScreen.description')}
      apiError={apiError}
      progress={submitProgress}
      onSubmit={submit}
    >
      <TextInput {...labelled('street')} autoCapitalize="words" autoComplete="street-address" />
      <TextInput {...labelled('city')} autoCapitalize="words" textContentType="addressCity" />
      {enableProvince && (
        <TextInput {...labelled('province')} autoCapitalize="words" textContentType="addressState" />
      )}
      <TextInput {...labelled('postalCode')} autoCapitalize="characters" autoComplete="postal-code" />
      <OnboardingAddressFiller
        setStreet={setter('street')}
        setCity={setter('city')}
        setProvince={setter('province')}
        setPostalCode={setter('postalCode')}
      />
    </StepForm>
  )
}
