import { useCurrentUserQuery, useEditPhoneNumberMutation } from '@/api-sdk/es/profile'
import { Button, showToast, TextInput } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { esFieldValidators } from '../../formats/validators'
import { useT } from '../../typed'

export function UpdatePhoneNumberForm({ onSaved }: { onSaved(): void }) {
  const t = useT()
  const { data: user } = useCurrentUserQuery()
  const edit = useEditPhoneNumberMutation()
  const form = useForm({
    initialValues: { phone: user?.phone || '+34' },
    areStored: true,
    rules: {
      phone: (typed) =>
        !esFieldValidators.phoneNumber(compact(typed)) && t('app:bookingResultPhoneFormInvalid'),
    },
    refusals: { phone: () => t('app:errorGeneric') },
    async onSubmit({ phone }) {
      if (!user) throw new Error('The member has not loaded')
      await edit.mutateAsync({ userId: user.id, phone: compact(phone) })
      onSaved()
      showToast({ message: t('app:bookingResultPhoneNumberSaved') })
    },
  })

  return (
    <>
      <TextInput
        {...form.text('phone')}
        label={t('app:bookingResultPhoneFormLabel')}
        helpText={t('app:bookingResultPhoneFormHelp')}
        placeholder="+34 XXX XX XX XX"
        inputMode="tel"
        autoComplete="tel"
        autoCorrect={false}
        enterKeyHint="done"
        clearButtonMode="while-editing"
      />
      <Button progress={form.isSending} onPress={form.submit}>
        {t('app:bookingResultPhoneFormSubmit')}
      </Button>
    </>
  )
}

/** The placeholder and the phone's autofill both group the digits. */
const compact = (phone: string) => phone.replace(/\s/g, '')
