import { useClinicUserQuery } from '@/api-sdk/clinic/clinicUser'
import { useSendAsyncIntercomMessageMutation } from '@/api-sdk/fr/help/supportMessages'
import { DONE } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { callableNumber } from '../../../../identity/phoneNumbers'
import { useT, type FrRoutes } from '../../../../typed'
import { callbackReasonsOf } from './callbackReasons'

export type CallbackForm = ReturnType<typeof useCallbackForm>

const TEXTS = 'app:callbackContactScreen'

/** The request for a call. It outlasts the tab that shows its fields. */
export function useCallbackForm(
  { userId, careContext, eligibilityReasons, initialMessage }: FrRoutes['CallCareForm'],
  onCallbackRequestSuccessfullyCreated: () => void,
) {
  const t = useT()
  const { mutateAsync: send } = useSendAsyncIntercomMessageMutation()
  const { data: clinicUser } = useClinicUserQuery()
  const reasons = callbackReasonsOf(eligibilityReasons)
  const phoneOr = (typed: string | null) => typed ?? clinicUser?.phone ?? ''

  const form = useForm({
    initialValues: {
      reason: reasons.length === 1 ? reasons[0] : undefined,
      /** The known number stands until another is typed. */
      phone: null as string | null,
      message: initialMessage ?? '',
    },
    rules: {
      reason: (reason) => !reason && t(`${TEXTS}.form.reasonMissing`),
      phone: (phone) => !callableNumber(phoneOr(phone)) && t(`${TEXTS}.form.phoneInvalid`),
    },
    async onSubmit({ reason = 'other', phone, message }) {
      const paragraphs = [t(`${TEXTS}.reasons.${reason}`), phoneOr(phone), message.trim()]
      const text = paragraphs.filter(Boolean).join('\n\n')
      try {
        await send({ userId, message: text, emailType: 'CALLBACK', careContext })
      } catch (error) {
        return tellFailure(error, t(`${TEXTS}.failed`))
      }
      onCallbackRequestSuccessfullyCreated()
      return DONE
    },
  })
  useIsUnfinished(form.values.message.trim() !== (initialMessage ?? '').trim(), form)
  return { ...form, reasons, phone: phoneOr(form.values.phone) }
}
