import type { Person } from '@/api-sdk/common/person'
import { InfoRow } from '@/shared/common-mobile/personal-info/InfoRow'
import { AddressRow } from '@/shared/common-mobile/personal-info/rows'
import { formatDay } from '@/foundation/dates'
import { useOpen, useT } from '../../../typed'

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
      <InfoRow
        label={t('userProfile:profile.personalInfo.view.fullname')}
        value={`${user.firstName} ${user.lastName}`}
        onPressEdit={edit('UpdateFullName')}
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
          value={formatDay(user.birthDate, 'date')}
        />
      ) : null}
      {showsAddress && <AddressRow onPressEdit={edit('UpdateAddress')} />}
    </>
  )
}
