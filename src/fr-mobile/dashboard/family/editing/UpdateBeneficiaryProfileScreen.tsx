import { useCurrentUserId } from '@/api-sdk/core'
import { TextInput } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { FormPage } from '@/shared/common-mobile/personal-info/FormPage'
import { LoginCheck } from '@/shared/common-mobile/personal-info/LoginCheck'
import { getErrorMessage } from '../../../identity/apiErrors'
import { isMember } from '../../../policy/isMember'
import { useT } from '../../../typed'
import { IbanTextInput } from '../../billing/bank/IbanTextInput'
import { useSharedAccountNotice } from '../../billing/bank/useSharedAccountNotice'
import type { PersonProps } from '../WithPerson'
import { editingScreen } from './editingScreen'
import { IdentityRows } from './IdentityRows'
import { MedicalTeamPhoneRow } from './MedicalTeamPhoneRow'
import { useContactForm } from './useContactForm'

export default editingScreen(EditProfile)

function EditProfile(known: PersonProps) {
  const t = useT()
  const close = useCloseScreen()
  const { person } = known
  const isMine = isMember(person, useCurrentUserId())
  const { form, hasChanges, loginCheck } = useContactForm(known)
  const accountNotice = useSharedAccountNotice(person.userId)
  return (
    <FormPage
      title={t('app:updateBeneficiaryProfileScreen.title', { firstName: person.firstName })}
      form={form}
      isSaveWanted={hasChanges}
      onSaved={close}
      failureMessage={form.failure ? getErrorMessage(form.failure, t) : undefined}
    >
      <IdentityRows {...known} />
      <TextInput
        {...form.text('email')}
        label={t('app:beneficiaryProfileScreen.body.info.email')}
        helpText={isMine ? t('app:updateBeneficiaryProfileScreen.body.loginEmail') : undefined}
        inputMode="email"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <TextInput
        {...form.text('phone')}
        label={t('app:beneficiaryProfileScreen.body.info.phone')}
        inputMode="tel"
      />
      <MedicalTeamPhoneRow person={person} />
      {person.type !== 'child' && (
        <IbanTextInput
          {...form.text('iban')}
          label={t('app:beneficiaryProfileScreen.body.info.iban')}
          helpText={accountNotice}
        />
      )}
      <LoginCheck {...loginCheck} onConfirmed={form.submit} />
    </FormPage>
  )
}
