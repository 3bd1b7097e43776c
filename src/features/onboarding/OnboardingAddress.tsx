import type { ReactNode } from 'react'
import { TextInput } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { OnboardingAddressFiller } from './fillers'
import { StepForm } from './StepForm'
import { useT } from './typed'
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
  const form = useForm({
    initialValues: {
      street: initialValues.street ?? '',
      city: initialValues.city ?? '',
      province: initialValues.province ?? '',
      postalCode: initialValues.postalCode ?? '',
    },
    rules: {
      street: (street) => validateStreet(street, t).error,
      city: (city) => validateCity(city, t).error,
      province: (province) => enableProvince && validateProvince(province, t).error,
      postalCode: (code) => validatePostalCode(code, t).error,
    },
    disabled: submitProgress,
    onSubmit: ({ street, city, province, postalCode }) => onSubmit(street, city, province, postalCode),
  })
  const labelled = (part: Part) => ({
    ...form.text(part),
    autoCorrect: false,
    label: t(`onboardingFeature:employeeOnboardingAddressScreen.body.label.${part}`),
  })
  return (
    <StepForm
      emoji="🏠"
      title={t('onboardingFeature:employeeOnboardingAddressScreen.title')}
      description={t('onboardingFeature:employeeOnboardingAddressScreen.description')}
      apiError={apiError}
      progress={submitProgress}
      onSubmit={form.submit}
    >
      <TextInput {...labelled('street')} autoCapitalize="words" autoComplete="street-address" />
      <TextInput {...labelled('city')} autoCapitalize="words" textContentType="addressCity" />
      {enableProvince && (
        <TextInput {...labelled('province')} autoCapitalize="words" textContentType="addressState" />
      )}
      <TextInput {...labelled('postalCode')} autoCapitalize="characters" autoComplete="postal-code" />
      <OnboardingAddressFiller
        setStreet={(street) => form.set({ street })}
        setCity={(city) => form.set({ city })}
        setProvince={(province) => enableProvince && form.set({ province })}
        setPostalCode={(postalCode) => form.set({ postalCode })}
      />
    </StepForm>
  )
}
