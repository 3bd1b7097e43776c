import type { ComponentProps, ReactNode } from 'react'
import { TextInput } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { OnboardingNameFiller } from './fillers'
import { StepForm } from './StepForm'
import { useT } from './typed'
import { validateFirstName, validateLastName } from './validators'

interface Props extends Pick<ComponentProps<typeof StepForm>, 'navTitle' | 'navRightItem'> {
  initialValues: { email?: string; firstName?: string | null; lastName?: string | null }
  submitProgress?: boolean
  apiError?: ReactNode
  onSubmit(firstName: string, lastName: string): void
}

export function OnboardingName({ initialValues, submitProgress, apiError, onSubmit, ...bar }: Props) {
  const t = useT()
  const form = useForm({
    initialValues: { firstName: initialValues.firstName ?? '', lastName: initialValues.lastName ?? '' },
    rules: {
      firstName: (name) => validateFirstName(name, t).error,
      lastName: (name) => validateLastName(name, t).error,
    },
    disabled: submitProgress,
    onSubmit: ({ firstName, lastName }) => onSubmit(firstName, lastName),
  })
  return (
    <StepForm
      {...bar}
      emoji="🏷"
      title={t('onboardingFeature:employeeOnboardingNameScreen.title')}
      apiError={apiError}
      disabled={!form.isValid}
      progress={submitProgress}
      onSubmit={form.submit}
    >
      <TextInput
        {...form.text('firstName')}
        label={t('onboardingFeature:employeeOnboardingNameScreen.body.label.firstName')}
        placeholder="Marie"
        autoCapitalize="words"
        autoCorrect={false}
        autoComplete="given-name"
      />
      <TextInput
        {...form.text('lastName')}
        label={t('onboardingFeature:employeeOnboardingNameScreen.body.label.lastName')}
        placeholder="Martin"
        autoCapitalize="words"
        autoCorrect={false}
        autoComplete="family-name"
      />
      <OnboardingNameFiller
        email={initialValues.email}
        setFirstName={(firstName) => form.set({ firstName })}
        setLastName={(lastName) => form.set({ lastName })}
      />
    </StepForm>
  )
}
