import { useUserUpdateIbanMutation } from '@/api-sdk/be/profile'
import { showToast } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateIban } from '@/shared/common-mobile/personal-info/UpdateIban'
import { formatIban } from '../../../formats/formats'
import { useT, type BeScreen } from '../../../typed'
import { WithDependent } from '../WithDependent'
import { ibanOf } from './ibanOf'

export default function UpdateIbanScreen({ route }: BeScreen<'UpdateIban'>) {
  const { userId } = route.params
  const t = useT()
  const close = useCloseScreen()
  const { mutateAsync: updateIban } = useUserUpdateIbanMutation()

  function onSaved() {
    showToast({
      variant: 'positive',
      message: t('userProfile:profile.personalInfo.update.iban.toast.success'),
    })
    close()
  }

  return (
    <WithDependent userId={userId}>
      {(people) => (
        <UpdateIban
          iban={formatIban(ibanOf(people))}
          title={t('userProfile:profile.personalInfo.update.iban.title')}
          placeholder={t('userProfile:profile.personalInfo.update.iban.placeholder')}
          apiUpdateIban={(iban) => updateIban({ userId, iban })}
          onSaved={onSaved}
        />
      )}
    </WithDependent>
  )
}
