import { useClinicUserQuery, useUpdateClinicUserMutation } from '@/api-sdk/clinic/clinicUser'
import { EMAIL_TAKEN_ERROR_CODE, useCurrentUserId } from '@/api-sdk/core'
import { useUpdateSettlementIbanForBeneficiaryMutation } from '@/api-sdk/fr/beneficiary/settlementIban'
import { useUpdateUserMutation } from '@/api-sdk/fr/profile/user'
import { isEmailValid } from '@/foundation/validation'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useLoginCheck } from '@/shared/common-mobile/personal-info/LoginCheck'
import { save } from '@/shared/common-mobile/personal-info/save'
import { refusedWith } from '../../../identity/apiErrors'
import { validateIban } from '../../../identity/personValidators'
import { callableNumber, internationalNumber } from '../../../identity/phoneNumbers'
import { isMember } from '../../../policy/isMember'
import { useT } from '../../../typed'
import type { PersonProps } from '../WithPerson'

const FIELDS = ['email', 'phone', 'iban'] as const
type Contact = Record<(typeof FIELDS)[number], string>

/** Without its island's code, a number from overseas would be kept as one of the mainland's. */
const toStoredPhone = (typed: string) => (callableNumber(typed) ?? typed).replace(/[\s.-]/g, '') || null

/**
 * Doctors call the number that was given to them, which is asked for once. Where it was the one of the profile, it follows.
 * Another one is kept: the member chose it.
 */
function useTellDoctors({ person }: Pick<PersonProps, 'person'>) {
  const isMine = isMember(person, useCurrentUserId())
  const clinicUser = useClinicUserQuery()
  const { mutateAsync: update } = useUpdateClinicUserMutation()
  return async (typed: string) => {
    const phone = internationalNumber(typed)
    // It may not have loaded yet.
    const known = isMine && (clinicUser.data ?? (await clinicUser.refetch()).data)?.phone
    if (phone && known && known === internationalNumber(person.phone ?? '')) await update({ phone })
  }
}

/** A person's email, phone and account. Each changed one is sent by itself. */
export function useContactForm({ person }: Pick<PersonProps, 'person'>) {
  const t = useT()
  const close = useCloseScreen()
  const { mutateAsync: updateUser } = useUpdateUserMutation()
  const { mutateAsync: updateIban } = useUpdateSettlementIbanForBeneficiaryMutation()
  const tellDoctors = useTellDoctors({ person })
  const isMine = isMember(person, useCurrentUserId())
  const { isConfirmed, check } = useLoginCheck()
  const { id: beneficiaryId, userId, insuranceProfileId } = person
  const stored = {
    email: person.email ?? '',
    phone: person.phone ?? '',
    iban: person.currentSettlementIban?.iban ?? '',
  }

  /** What the server already holds is neither judged nor sent again. */
  const isNew = (name: keyof Contact, value: string) => value.trim() !== stored[name]

  /** The profile comes last: once it has the number, nothing is sent again. */
  async function updatePhone(phone: string) {
    await tellDoctors(phone)
    await updateUser({ userId, insuranceProfileId, data: { phone: toStoredPhone(phone) } })
  }

  const send = ({ email, phone, iban }: Contact) =>
    Promise.all([
      isNew('iban', iban) && updateIban({ beneficiaryId, beneficiaryUserId: userId, iban }),
      isNew('email', email) && updateUser({ userId, insuranceProfileId, data: { email: email.trim() } }),
      isNew('phone', phone) && updatePhone(phone),
    ])

  const form = useForm({
    initialValues: stored,
    areStored: true,
    rules: {
      email: (email) =>
        isNew('email', email) &&
        !isEmailValid(email.trim()) &&
        t('userProfile:profile.personalInfo.update.email.invalid'),
      phone: (phone) =>
        isNew('phone', phone) &&
        phone.trim() !== '' &&
        !callableNumber(phone) &&
        t('app:updateBeneficiaryProfileScreen.error.phone'),
      iban: (iban) => isNew('iban', iban) && validateIban(iban, [], t).iban,
    },
    refusals: { email: refusedWith(EMAIL_TAKEN_ERROR_CODE, t) },
    onSubmit: (values) =>
      (!isMine || !isNew('email', values.email) || isConfirmed(values.email.trim())) &&
      save('contact details', send(values), close),
  })

  const hasChanges = FIELDS.some((name) => isNew(name, form.values[name]))
  return { form, hasChanges, loginCheck: check }
}
