import { useState, type ReactNode } from 'react'
import { DatePicker } from '@/design-system'
import { formatDate, parseDate } from '@/foundation/dates'
import { StepForm } from './StepForm'
import { useT } from './typed'
import { validateBirthdate } from './validators'

interface Props {
  initialValues: { birthdate?: string | null }
  isSubmitProgress?: boolean
  apiError?: ReactNode
  /** Gets "yyyy-mm-dd". */
  onSubmit(birthdate: string): void
}

export function OnboardingBirthdateDate({ initialValues, isSubmitProgress, apiError, onSubmit }: Props) {
  const t = useT()
  const [birthdate, setBirthdate] = useState(initialValues.birthdate ?? '')
  const [error, setError] = useState<string>()

  function submit() {
    const verdict = validateBirthdate(birthdate, t)
    setError(verdict.error)
    if (!verdict.error) onSubmit(birthdate)
  }

  return (
    <StepForm
      emoji="🐤"
      title={t('onboardingFeature:employeeOnboardingBirthdateScreen.title')}
      apiError={apiError}
      progress={isSubmitProgress}
      onSubmit={submit}
    >
      <DatePicker
        label={t('onboardingFeature:employeeOnboardingBirthdateScreen.body.label.birthdate')}
        defaultValue={birthdate ? parseDate(birthdate) : undefined}
        error={error}
        onChange={(day) => {
          setBirthdate(formatDate(day, 'yyyy-mm-dd'))
          setError(undefined)
        }}
      />
    </StepForm>
  )
}
