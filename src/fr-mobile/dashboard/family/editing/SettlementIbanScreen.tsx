import { useCurrentUserId } from '@/api-sdk/core'
import {
  useIsUserAllowedToEditUserSettlementIbanQuery,
  useSetSettlementIbanMutation,
  useUpdateSettlementIbanForBeneficiaryMutation,
} from '@/api-sdk/fr/beneficiary/settlementIban'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { FormPage } from '@/shared/common-mobile/personal-info/FormPage'
import { save } from '@/shared/common-mobile/personal-info/save'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { getErrorMessage } from '../../../identity/apiErrors'
import { validateIban } from '../../../identity/personValidators'
import { holderOf } from '../../../policy/enrollment'
import { isMember } from '../../../policy/isMember'
import { useReimbursedParent } from '../../../policy/useReimbursedParent'
import { useT } from '../../../typed'
import { IbanTextInput } from '../../billing/bank/IbanTextInput'
import { useSharedAccountNotice } from '../../billing/bank/useSharedAccountNotice'
import { type PersonProps } from '../WithPerson'
import { CannotEditProfile, editingScreen } from './editingScreen'

export default editingScreen(SettlementIban)

/** The account that a person's reimbursements go to. It may be a relative's. */
function SettlementIban({ person, family }: PersonProps) {
  const t = useT()
  const close = useCloseScreen()
  const userId = useCurrentUserId()
  const isAllowed = useIsUserAllowedToEditUserSettlementIbanQuery(userId, person.userId)
  const notice = useSharedAccountNotice(person.userId)
  const { mutateAsync: setOwn } = useSetSettlementIbanMutation()
  const { mutateAsync: setRelatives } = useUpdateSettlementIbanForBeneficiaryMutation()

  const send = (iban: string) =>
    isMember(person, userId)
      ? setOwn({ userId: person.userId, iban })
      : setRelatives({ beneficiaryId: person.id, beneficiaryUserId: person.userId, iban })
  // A teenager may be reimbursed on a parent's account, and doesn't read its number in full.
  const parent = useReimbursedParent()
  const isParents = isMember(person, userId) && parent !== undefined
  const form = useForm({
    initialValues: { iban: (!isParents && person.currentSettlementIban?.iban) || '' },
    areStored: true,
    rules: { iban: (iban) => validateIban(iban, [], t).iban },
    onSubmit: ({ iban }) => save('IBAN', send(iban), close),
  })

  if (isAllowed.data === undefined) return <PendingPage queries={[isAllowed]} />
  if (!isAllowed.data) return <CannotEditProfile keeper={holderOf(family)} />
  return (
    <FormPage
      title={t('app:updateChildIbanScreen.title', { firstName: person.firstName })}
      form={form}
      isSaveWanted
      failureMessage={form.failure ? getErrorMessage(form.failure, t) : undefined}
    >
      <IbanTextInput
        {...form.text('iban')}
        label={t('app:updateChildIbanScreen.label')}
        helpText={isParents ? undefined : notice}
      />
    </FormPage>
  )
}
