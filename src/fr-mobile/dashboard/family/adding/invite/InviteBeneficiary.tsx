import { isApiError } from '@/api-sdk/core'
import { useInviteBeneficiaryMutation } from '@/api-sdk/fr/beneficiary/adding'
import * as codes from '@/api-sdk/fr/enums/errorCodes'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Button, Text, TextInput } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { DONE } from '@/foundation/useSendGuard'
import { isEmailValid } from '@/foundation/validation'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useT } from '../../../../typed'
import { exampleEmail } from './examples'

const TEXTS = 'onboarding:addBeneficiaryInviteScreen'
const NOT_INVITABLE = [
  codes.INVITE_BENEFICIARY_WRONG_POLICY_ERROR_CODE,
  codes.INVITE_BENEFICIARY_WRONG_ENROLLMENT_TYPE_ERROR_CODE,
]

interface Props {
  beneficiary: Pick<Beneficiary, 'userId'> &
    Partial<Pick<Beneficiary, 'firstName' | 'lastName' | 'beneficiaryInviteEmail'>>
  /** Called once, after the invitation has gone, unless the member has left by then. */
  redirectToNextStep(): void
}

export function InviteBeneficiary({ beneficiary, redirectToNextStep }: Props) {
  const t = useT()
  const user = useCurrentUser()
  const isMounted = useIsMounted()
  const { mutateAsync: invite } = useInviteBeneficiaryMutation()
  const form = useForm({
    initialValues: { email: beneficiary.beneficiaryInviteEmail ?? '' },
    areStored: true,
    rules: {
      email(email) {
        const address = email.trim().toLowerCase()
        if (!isEmailValid(address)) return t('commonMobile:asyncContactForm.emailInputInvalid')
        // Couples may share a mailbox, but an address opens one account only.
        return address === user.email?.toLowerCase() && t('frShared:apiError.emailAlreadyExists')
      },
    },
    refusals: {
      email: (failure) =>
        isApiError(failure) && NOT_INVITABLE.some((code) => code === failure.kivocode)
          ? t(`${TEXTS}.error.inviteFailed`, { code: String(failure.kivocode) })
          : t('frShared:apiError.unknownError'),
    },
    async onSubmit({ email }) {
      const data = { beneficiaryInviteId: beneficiary.userId, beneficiaryInviteEmail: email.trim() }
      await invite({ userId: user.id, data })
      if (isMounted.current) redirectToNextStep()
      return DONE
    },
  })

  return (
    <>
      <TextInput
        {...form.text('email')}
        label={t(`${TEXTS}.label`)}
        placeholder={exampleEmail(beneficiary.firstName, beneficiary.lastName)}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <Button disabled={!form.values.email || form.isDone} progress={form.isSending} onPress={form.submit}>
        {t(`${TEXTS}.${form.isDone ? 'sent' : 'cta'}`)}
      </Button>
    </>
  )
}

export function InviteExplanation({ firstName }: { firstName: string | null }) {
  const t = useT()
  return (
    <>
      <Text color="grey800">{t(`${TEXTS}.subtitle`, { firstName })}</Text>
      <Text color="grey800">{t(`${TEXTS}.additionalInfo`, { firstName })}</Text>
    </>
  )
}
