import { TextInput } from '@/design-system'
import { StepForm } from '@/features/onboarding/StepForm'
import { useLanguage } from '@/foundation/texts'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { validateFirstName, validateLastName, validateSSN } from '../../../identity/personValidators'
import { SsnInput } from '../../../identity/SsnInput'
import { useT, type FrScreen } from '../../../typed'
import { NEW_MEMBER_HELP, OnboardingScreenHelpButton } from '../OnboardingScreenHelpButton'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import { changesByCard } from './changes'
import { useSaveNumber } from './useSaveNumber'

const TEXTS = 'onboarding:onboardingSSNScanResultScreen'

/** The camera misreads now and then, so the member has the last word. */
export default function EmployeeOnboardingSSNScanResult({
  route,
}: FrScreen<'EmployeeOnboardingSSNScanResult'>) {
  const t = useT()
  const language = useLanguage()
  const known = useResumeState()
  const { saveNumber, ...step } = useSaveNumber()
  const form = useForm({
    initialValues: { ...route.params },
    rules: {
      firstName: (name) => validateFirstName(name, t).error,
      lastName: (name) => validateLastName(name, t).error,
      ssn: (ssn) => validateSSN(ssn, undefined, t).error,
    },
    onSubmit: (card) => saveNumber(changesByCard(known, card, language)),
  })

  return (
    <StepForm
      {...step}
      emoji="🪪"
      title={t(`${TEXTS}.title`)}
      description={t(`${TEXTS}.description`)}
      navRightItem={<OnboardingScreenHelpButton helpSection={NEW_MEMBER_HELP} />}
      onSubmit={form.submit}
    >
      <TextInput {...form.text('firstName')} label={t(`${TEXTS}.firstName`)} autoCorrect={false} />
      <TextInput {...form.text('lastName')} label={t(`${TEXTS}.lastName`)} autoCorrect={false} />
      <SsnInput {...form.text('ssn')} />
    </StepForm>
  )
}
