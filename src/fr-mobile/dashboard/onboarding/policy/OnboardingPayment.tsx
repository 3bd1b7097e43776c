import { isApiError } from '@/api-sdk/core'
import { useSetSettlementIbanMutation } from '@/api-sdk/fr/beneficiary/settlementIban'
import { MODEL_VALIDATION_ERROR_CODE } from '@/api-sdk/fr/enums/errorCodes'
import { OnboardingFieldFiller } from '@/features/onboarding/fillers'
import { StepForm } from '@/features/onboarding/StepForm'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { getErrorMessage } from '../../../identity/apiErrors'
import { validateIban } from '../../../identity/personValidators'
import { useOpen, useT } from '../../../typed'
import { IbanTextInput } from '../../billing/bank/IbanTextInput'
import { NEW_MEMBER_HELP, OnboardingScreenHelpButton } from '../OnboardingScreenHelpButton'
import { useResumeState } from '../useResumeOnboardingStateQuery'

const TEXTS = 'onboarding:employeeOnboardingReimbursementScreen'

/** Valid, and nobody's. */
const TEST_IBAN = 'FR7600000000000000000000097'

/** Stores the account for the member's reimbursements. `onSubmit` follows, while the button is still busy. */
export function OnboardingPayment({ onSubmit }: { onSubmit(): Promise<void> }) {
  const t = useT()
  const open = useOpen()
  const { user } = useResumeState()
  const { mutateAsync: storeAccount } = useSetSettlementIbanMutation()
  const form = useForm({
    initialValues: { iban: '' },
    rules: { iban: (iban) => validateIban(iban, [], t).iban },
    refusals: {
      iban: (failure) =>
        isApiError(failure) &&
        failure.kivocode === MODEL_VALIDATION_ERROR_CODE &&
        t('frShared:apiError.ibanInvalid'),
    },
    async onSubmit({ iban }) {
      await storeAccount({ userId: user.id, iban })
      await onSubmit()
    },
  })

  return (
    <StepForm
      emoji="💶"
      title={t(`${TEXTS}.title`)}
      description={t(`${TEXTS}.description`)}
      navRightItem={<OnboardingScreenHelpButton helpSection={NEW_MEMBER_HELP} />}
      apiError={form.failure ? getErrorMessage(form.failure, t) : undefined}
      progress={form.isSending}
      onSubmit={form.submit}
    >
      <IbanTextInput
        {...form.text('iban')}
        label={t('app:formIban.inputLabel')}
        helpText={t('app:formIban.help')}
        onHelpTextPress={open('IBANInfoModal')}
      />
      <OnboardingFieldFiller fillValue={() => form.set({ iban: TEST_IBAN })} />
    </StepForm>
  )
}
