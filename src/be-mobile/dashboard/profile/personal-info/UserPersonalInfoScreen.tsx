import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { getDependentEmoji } from '@/shared/common-mobile/family/dependentEmoji'
import { AddressRow, UpdateLanguage } from '@/shared/common-mobile/personal-info/rows'
import { fullNameOf } from '@/foundation/strings'
import { formatIban, formatNumericDay } from '../../../formats/formats'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useOpen, useT, type BeScreen } from '../../../typed'
import { WithDependent, type People } from '../WithDependent'
import { ibanOf } from './ibanOf'
import { MistakeLink } from '@/shared/common-mobile/screens/MistakeLink'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { InfoRow } from '@/shared/common-mobile/personal-info/InfoRow'
import { LabelValueBoxMutuality } from './LabelValueBoxMutuality'
import { editRights } from './rights'

export default function UserPersonalInfoScreen({ route }: BeScreen<'UserPersonalInfo'>) {
  return (
    <WithDependent userId={route.params.userId}>{(people) => <PersonalInfo {...people} />}</WithDependent>
  )
}

function PersonalInfo(people: People) {
  const { dependent, viewer } = people
  const { user } = dependent
  const t = useT()
  const open = useOpen()
  const { displayIntercomComposer } = useDisplayIntercom()
  const { data: capabilities } = useCapabilitiesQuery()
  const { mayEdit, mayEditName } = editRights(
    viewer.type,
    dependent.type,
    !!capabilities?.dependentManagement,
  )
  const edit = (
    form: 'UpdateFullName' | 'UpdateEmail' | 'UpdateAddress' | 'UpdateIban',
    isAllowed = mayEdit,
  ) => (isAllowed ? open(form, { userId: user.id }) : undefined)
  const iban = ibanOf(people)

  return (
    <ScreenContainer title={fullNameOf(dependent.user)} titleEmoji={getDependentEmoji(dependent)}>
      <InfoRow
        label={t('userProfile:profile.personalInfo.view.fullname')}
        value={fullNameOf(dependent.user)}
        onPressEdit={edit('UpdateFullName', mayEditName)}
      />
      {user.email ? (
        <InfoRow
          label={t('userProfile:profile.personalInfo.view.email')}
          value={user.email}
          onPressEdit={edit('UpdateEmail')}
        />
      ) : null}
      {user.birthDate ? (
        <InfoRow
          label={t('userProfile:profile.personalInfo.view.birthdate')}
          value={formatNumericDay(user.birthDate)}
        />
      ) : null}
      <MistakeLink
        onWrite={() =>
          displayIntercomComposer(t('app:profile.personalInfo.mistakeMessage', { name: fullNameOf(user) }))
        }
      />
      {dependent.type === 'primary' && <AddressRow onPressEdit={edit('UpdateAddress')} />}
      {/* Where none is known, nothing can be paid out: the row then takes the first. */}
      {(iban || mayEdit) && (
        <InfoRow
          label={t('userProfile:profile.personalInfo.view.iban')}
          value={iban ? formatIban(iban) : '❓'}
          onPressEdit={edit('UpdateIban')}
        />
      )}
      <LabelValueBoxMutuality dependent={dependent} />
      {dependent.id === viewer.id && <UpdateLanguage />}
    </ScreenContainer>
  )
}
