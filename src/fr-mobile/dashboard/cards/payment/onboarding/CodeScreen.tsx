import { useRef, useState } from 'react'
import { isApiError } from '@/api-sdk/core'
import { WRONG_OTP_CODE_ERROR_CODE } from '@/api-sdk/fr/enums/errorCodes'
import {
  useKivoPayOnboardingPhoneNumberValidationMutation,
  useKivoPayOnboardingPhoneNumberVerificationMutation,
} from '@/api-sdk/fr/payment-card/onboarding'
import { Button, showToast, TextInput } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { getErrorMessage } from '../../../../identity/apiErrors'
import { formatOwnPhoneNumber } from '../../../../identity/masks'
import { useT, type FrScreen } from '../../../../typed'
import { ErrorLine } from './ErrorLine'

const isOtpCodeValid = (code: string) => /^\d{6}$/.test(code)

export default function KivoPaymentCardOnboardingPhoneNumberValidation({
  navigation,
  route,
}: FrScreen<'KivoPaymentCardOnboardingPhoneNumberValidation'>) {
  const t = useT()
  const { phoneNumber, otpRequestId } = route.params
  const { mutateAsync: validate } = useKivoPayOnboardingPhoneNumberValidationMutation()
  const { mutateAsync: sendCode } = useKivoPayOnboardingPhoneNumberVerificationMutation()
  const { guard, isSending, isDone } = useSendGuard()
  const { guard: guardNewCode, isSending: isAskingNewCode } = useSendGuard()
  const requestId = useRef(otpRequestId)
  const [code, setCode] = useState('')
  const [error, setError] = useState('')
  const isBusy = isSending || isDone

  function submit(typed: string) {
    if (!isOtpCodeValid(typed)) return
    void guard(async () => {
      setError('')
      try {
        await validate({ requestId: requestId.current, code: typed })
      } catch (failure) {
        const isWrong = isApiError(failure) && failure.kivocode === WRONG_OTP_CODE_ERROR_CODE
        return setError(
          isWrong
            ? t('app:kivoPaymentCardOnboarding.phoneNumberValidation.errors.wrongCode')
            : getErrorMessage(failure, t),
        )
      }
      navigation.navigate('KivoPaymentCardOnboardingSignatureCallback')
      return DONE
    })
  }

  function askNewCode() {
    void guardNewCode(async () => {
      setCode('')
      setError('')
      try {
        requestId.current = (await sendCode({ phoneNumber })).requestId
      } catch (failure) {
        return setError(getErrorMessage(failure, t))
      }
      showToast({
        variant: 'positive',
        message: t('app:kivoPaymentCardOnboarding.phoneNumberValidation.form.newCodeSent'),
      })
    })
  }

  return (
    <StepPage
      title={t('app:kivoPaymentCardOnboarding.phoneNumberValidation.title')}
      subtitle={t('app:kivoPaymentCardOnboarding.phoneNumberValidation.subtitle', {
        phoneNumber: formatOwnPhoneNumber(phoneNumber),
      })}
      footer={
        <Button disabled={isBusy || !isOtpCodeValid(code)} progress={isSending} onPress={() => submit(code)}>
          {t('app:kivoPaymentCardOnboarding.phoneNumberValidation.form.cta')}
        </Button>
      }
    >
      <TextInput
        label={t('app:kivoPaymentCardOnboarding.phoneNumberValidation.form.code')}
        placeholder="XXXXXX"
        inputMode="numeric"
        autoComplete="one-time-code"
        enterKeyHint="send"
        disabled={isBusy}
        value={code}
        onChange={(typed) => {
          setCode(typed)
          submit(typed)
        }}
        onSubmitEditing={() => submit(code)}
      />
      {!!error && <ErrorLine>{error}</ErrorLine>}
      <Button
        variant="secondary"
        size="sm"
        sx={{ alignSelf: 'flex-start' }}
        disabled={isBusy || isAskingNewCode}
        onPress={askNewCode}
      >
        {t('app:kivoPaymentCardOnboarding.phoneNumberValidation.form.newCode')}
      </Button>
    </StepPage>
  )
}
