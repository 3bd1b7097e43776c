import { EMAIL_TAKEN_ERROR_CODE, useRawApi } from '@/api-sdk/core'
import { signUpEndpoints } from '@/api-sdk/fr/invitations'
import { useSendGuard } from '@/foundation/useSendGuard'
import { formatApiErrorResponse } from '../../identity/apiErrors'
import { useFrNavigation, useT } from '../../typed'
import { EmailStep } from './EmailStep'

interface Props {
  token: string | null
  /** The invitation is to an exemption. */
  exempt: boolean
  onNewEmail(email: string): void
}

/** An employee whose address has an account already joins that one. */
export function CheckedEmailStep({ token, exempt, onNewEmail }: Props) {
  const t = useT()
  const api = useRawApi()
  const navigation = useFrNavigation()
  const { guard, isSending } = useSendGuard()

  const isKnown = (email: string) =>
    signUpEndpoints(api)
      .checkEmailDoesNotExist(email)
      .then(
        () => false,
        // After any other failure the sign-up itself will tell.
        (error) => formatApiErrorResponse(error, t).kivocode === EMAIL_TAKEN_ERROR_CODE,
      )

  const check = (email: string) =>
    guard(async () => {
      const isTaken = await isKnown(email)
      if (isTaken) navigation.navigate('EmployeeKnownEmail', { email, token, exempt })
      else onNewEmail(email)
    })

  return (
    <EmailStep
      memberType={exempt ? 'exempted' : 'employee'}
      token={token ?? undefined}
      progress={isSending}
      onSubmit={check}
    />
  )
}
