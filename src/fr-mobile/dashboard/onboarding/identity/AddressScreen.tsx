import { isRefusal } from '@/api-sdk/core'
import { useCreateOrUpdateAddressMutation } from '@/api-sdk/fr/profile/address'
import { TextInput } from '@/design-system'
import { OnboardingFieldFiller } from '@/features/onboarding/fillers'
import { StepForm } from '@/features/onboarding/StepForm'
import { Logger } from '@/foundation/logger'
import { requiredField } from '@/foundation/validation'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { isPostalCode } from '../../../identity/fieldChecks'
import { isBeneficiary } from '../../../policy/enrollment'
import { useT } from '../../../typed'
import { NEW_MEMBER_HELP, OnboardingScreenHelpButton } from '../OnboardingScreenHelpButton'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import { useSavedStep } from '../useSavedStep'

const TEXTS = 'onboarding:onboardingAddress'
const FIELDS = ['street', 'postalCode', 'city'] as const
type Fields = Record<(typeof FIELDS)[number], string>

export default function EmployeeOnboardingAddress() {
  const t = useT()
  const { user, address, insuranceProfile: profile } = useResumeState()
  const { answer, ...step } = useSavedStep()
  const { mutateAsync: store } = useCreateOrUpdateAddressMutation()
  // The cover that they join ends the one by a relative.
  const leavesHousehold = profile !== null && isBeneficiary(profile)

  /** Whoever leaves a household gets a record of their own also at its address, or a later move would concern both. */
  async function save(typed: Fields) {
    const isKept = FIELDS.every((field) => typed[field] === address?.[field])
    if (isKept && !leavesHousehold) return
    try {
      await store({ ...typed, id: leavesHousehold ? undefined : address?.id, userId: user.id })
    } catch (error) {
      // The household's address is theirs too, and its holder may have kept all changes to themselves.
      if (!isKept || !isRefusal(error)) throw error
      Logger.warn('A newcomer goes on sharing the address of a household', { error })
    }
  }

  const form = useForm({
    initialValues: {
      street: address?.street ?? '',
      postalCode: address?.postalCode ?? '',
      city: address?.city ?? '',
    },
    rules: {
      street: (street) => !requiredField(street) && t(`${TEXTS}.error.streetInvalid`),
      postalCode: (code) => !isPostalCode(code) && t(`${TEXTS}.error.postalCodeInvalid`),
      city: (city) => !requiredField(city) && t(`${TEXTS}.error.cityInvalid`),
    },
    onSubmit: (typed) =>
      answer(async () => {
        await save(typed)
        return { name: 'EmployeeOnboardingTerms' }
      }),
  })

  return (
    <StepForm
      {...step}
      emoji="🏠"
      title={t(`${TEXTS}.title`)}
      description={t(`${TEXTS}.description`)}
      navRightItem={<OnboardingScreenHelpButton helpSection={NEW_MEMBER_HELP} />}
      onSubmit={form.submit}
    >
      <TextInput
        {...form.text('street')}
        label={t(`${TEXTS}.street`)}
        autoComplete="street-address"
        autoCorrect={false}
      />
      <TextInput
        {...form.text('postalCode')}
        label={t(`${TEXTS}.postalCode`)}
        mask="99999"
        inputMode="numeric"
        autoComplete="postal-code"
      />
      <TextInput {...form.text('city')} label={t(`${TEXTS}.city`)} autoCorrect={false} />
      <OnboardingFieldFiller
        fillValue={() => form.set({ street: '12 rue des Lilas', postalCode: '75011', city: 'Paris' })}
      />
    </StepForm>
  )
}
