import { useClinicUserQuery } from '@/api-sdk/clinic/clinicUser'
import { useCurrentUserId } from '@/api-sdk/core'
import { InfoRow } from '@/shared/common-mobile/personal-info/InfoRow'
import { formatOwnPhoneNumber } from '../../../identity/masks'
import { internationalNumber } from '../../../identity/phoneNumbers'
import { isMember } from '../../../policy/isMember'
import { useOpen, useT } from '../../../typed'
import type { PersonProps } from '../WithPerson'

/**
 * Doctors ask for a number once. Where it isn't the one of the profile, a new one there doesn't reach them, so it is changed
 * by itself.
 */
export function MedicalTeamPhoneRow({ person }: Pick<PersonProps, 'person'>) {
  const t = useT()
  const open = useOpen()
  const isMine = isMember(person, useCurrentUserId())
  const phone = useClinicUserQuery().data?.phone
  if (!isMine || !phone || phone === internationalNumber(person.phone ?? '')) return null
  return (
    <InfoRow
      label={t('app:updateBeneficiaryProfileScreen.body.medicalTeamPhone')}
      value={formatOwnPhoneNumber(phone) ?? phone}
      onPressEdit={open('MedicalChatPhoneNumberFormModal')}
    />
  )
}
