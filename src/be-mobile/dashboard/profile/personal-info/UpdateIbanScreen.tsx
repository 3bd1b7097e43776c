import { useUserUpdateIbanMutation } from '@/api-sdk/be/profile'
import { showToast } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateIban } from '@/shared/common-mobile/personal-info/UpdateIban'
import { formatIban } from '../../../formats/formats'
import { useT, type BeScreen } from '../../../typed'
import { useFamily } from '../useFamily'
import { WithDependent } from '../WithDependent'
import { ibanOf, paidTo } from './ibanOf'

export default function UpdateIbanScreen({ route }: BeScreen<'UpdateIban'>) {
  const { userId } = route.params
  const t = useT()
  const close = useCloseScreen()
  const { dependents } = useFamily()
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
      {(people) => {
        const names = paidTo(people.dependent, dependents).map(({ user }) => user.firstName)
        return (
          <UpdateIban
            iban={formatIban(ibanOf(people))}
            title={t('userProfile:profile.personalInfo.update.iban.title')}
            description={
              dependents.length > 1 ? t('app:profile.iban.paidTo', { names: names.join(', ') }) : undefined
            }
            placeholder={t('userProfile:profile.personalInfo.update.iban.placeholder')}
            apiUpdateIban={(iban) => updateIban({ userId, iban })}
            onSaved={onSaved}
          />
        )
      }}
    </WithDependent>
  )
}
