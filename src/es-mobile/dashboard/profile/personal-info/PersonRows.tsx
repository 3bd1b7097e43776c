import type { Person } from '@/api-sdk/common/person'
import { AddressRow } from '@/shared/common-mobile/personal-info/rows'
import { formatDay } from '@/foundation/dates'
import { useOpen, useT } from '../../../typed'
import { DependentPersonalInfoRow } from './DependentPersonalInfoRow'

interface Props {
  user: Person
  mayEdit: boolean
  showsAddress: boolean
}

export function PersonRows({ user, mayEdit, showsAddress }: Props) {
  const t = useT()
  const open = useOpen()
  const edit = (form: 'UpdateFullName' | 'UpdateEmail' | 'UpdateAddress') =>
    mayEdit ? open(form, { userId: user.id }) : undefined
  return (
    <>
      <DependentPersonalInfoRow
        label={t('userProfile:profile.personalInfo.view.fullname')}
        value={`${user.firstName} ${user.lastName}`}
        onPressEdit={edit('UpdateFullName')}
      />
      {user.email ? (
        <DependentPersonalInfoRow
          label={t('userProfile:profile.personalInfo.view.email')}
          value={user.email}
          onPressEdit={edit('UpdateEmail')}
        />
      ) : null}
      {user.birthDate ? (
        <DependentPersonalInfoRow
          label={t('userProfile:profile.personalInfo.view.birthdate')}
          value={formatDay(user.birthDate, 'date')}
        />
      ) : null}
      {showsAddress && <AddressRow Row={DependentPersonalInfoRow} onPressEdit={edit('UpdateAddress')} />}
    </>
  )
}
