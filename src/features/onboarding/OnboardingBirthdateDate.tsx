import type { ReactNode } from 'react'
import { DatePicker } from '@/design-system'
import { formatDate, parseDate } from '@/foundation/dates'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepForm } from './StepForm'
import { useT } from './typed'
import { validateBirthdate } from './validators'

interface Props {
  initialValues: { birthdate?: string | null }
  isSubmitProgress?: boolean
  apiError?: ReactNode
  navRightItem?: ReactNode
  /** What else speaks against a valid day. */
  problemOf?(birthdate: string): string | false
  /** Gets "yyyy-mm-dd". */
  onSubmit(birthdate: string): void
}

export function OnboardingBirthdateDate({
  initialValues,
  isSubmitProgress,
  apiError,
  navRightItem,
  problemOf = () => false,
  onSubmit,
}: Props) {
  const t = useT()
  const form = useForm({
    initialValues: { birthdate: initialValues.birthdate ?? '' },
    rules: { birthdate: (day) => validateBirthdate(day, t).error || problemOf(day) },
    disabled: isSubmitProgress,
    onSubmit: ({ birthdate }) => onSubmit(birthdate),
  })
  const { value, onChange, ref, error, readOnly } = form.field('birthdate')

  return (
    <StepForm
      emoji="🐤"
      title={t('onboardingFeature:employeeOnboardingBirthdateScreen.title')}
      navRightItem={navRightItem}
      apiError={apiError}
      progress={isSubmitProgress}
      onSubmit={form.submit}
    >
      <DatePicker
        label={t('onboardingFeature:employeeOnboardingBirthdateScreen.body.label.birthdate')}
        {...{ ref, error, readOnly }}
        defaultValue={value ? parseDate(value) : undefined}
        onChange={(day) => onChange(formatDate(day, 'yyyy-mm-dd'))}
      />
    </StepForm>
  )
}
