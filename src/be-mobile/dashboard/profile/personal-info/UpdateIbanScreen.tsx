import { useUserUpdateIbanMutation } from '@/api-sdk/be/profile'
import type { Id } from '@/api-sdk/core'
import { showToast, TextInput } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { FormPage } from '@/shared/common-mobile/personal-info/FormPage'
import { save } from '@/shared/common-mobile/personal-info/save'
import { compactIban, isIbanValid } from '@/foundation/iban'
import { formatIban } from '../../../formats/formats'
import { useT, type BeScreen } from '../../../typed'
import { WithDependent } from '../WithDependent'
import { ibanOf } from './ibanOf'

export default function UpdateIbanScreen({ route }: BeScreen<'UpdateIban'>) {
  const { userId } = route.params
  return (
    <WithDependent userId={userId}>
      {(people) => <UpdateIban userId={userId} iban={ibanOf(people)} />}
    </WithDependent>
  )
}

function UpdateIban({ userId, iban: current }: { userId: Id; iban?: string }) {
  const t = useT()
  const close = useCloseScreen()
  const { mutateAsync: updateIban } = useUserUpdateIbanMutation()
  const isNew = (iban: string) => compactIban(iban) !== current

  function onSaved() {
    showToast({
      variant: 'positive',
      message: t('userProfile:profile.personalInfo.update.iban.toast.success'),
    })
    close()
  }

  const form = useForm({
    initialValues: { iban: formatIban(current) },
    rules: {
      iban: (iban) => !isIbanValid(iban) && t('userProfile:profile.personalInfo.update.iban.invalid'),
    },
    onSubmit: ({ iban }) => isNew(iban) && save('IBAN', updateIban({ userId, iban }), { onSaved }),
  })
  return (
    <FormPage
      title={t('userProfile:profile.personalInfo.update.iban.title')}
      form={form}
      isSaveWanted={isNew(form.values.iban)}
      failureMessage={t('userProfile:profile.personalInfo.update.iban.toast.error')}
    >
      <TextInput
        {...form.text('iban')}
        label={t('userProfile:profile.personalInfo.update.iban.label')}
        placeholder={t('userProfile:profile.personalInfo.update.iban.placeholder')}
        autoCapitalize="characters"
        autoCorrect={false}
        enterKeyHint="done"
      />
    </FormPage>
  )
}
