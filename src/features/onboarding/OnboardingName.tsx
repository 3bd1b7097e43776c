import type { ReactNode } from 'react'
import { TextInput } from '@/design-system'
import { OnboardingNameFiller } from './fillers'
import { StepForm } from './StepForm'
import { useT } from './typed'
import { useTextFields } from './useTextFields'
import { validateFirstName, validateLastName } from './validators'

interface Props {
  initialValues: { email?: string; firstName?: string | null; lastName?: string | null }
  submitProgress?: boolean
  apiError?: ReactNode
  onSubmit(firstName: string, lastName: string): void
}

export function OnboardingName({ initialValues, submitProgress, apiError, onSubmit }: Props) {
  const t = useT()
  const { field, setter, submit, isValid } = useTextFields({
    validators: { firstName: validateFirstName, lastName: validateLastName },
    initialValues,
    progress: submitProgress,
    onSubmit: ({ firstName, lastName }) => onSubmit(firstName, lastName),
  })
  return (
    <StepForm
      emoji="🏷"
      title={t('onboardingFeature:employeeOnboardingNameScreen.title')}
      apiError={apiError}
      disabled={!isValid}
      progress={submitProgress}
      onSubmit={submit}
    >
      <TextInput
        {...field('firstName')}
        label={t('onboardingFeature:employeeOnboardingNameScreen.body.label.firstName')}
        placeholder="Marie"
        autoCapitalize="words"
        autoComplete="given-name"
      />
      <TextInput
        {...field('lastName')}
        label={t('onboardingFeature:employeeOnboardingNameScreen.body.label.lastName')}
        placeholder="Martin"
        autoCapitalize="words"
        autoComplete="family-name"
      />
      <OnboardingNameFiller
        email={initialValues.email}
        setFirstName={setter('firstName')}
        setLastName={setter('lastName')}
      />
    </StepForm>
  )
}
