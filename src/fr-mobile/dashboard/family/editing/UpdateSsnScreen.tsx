import { useState } from 'react'
import { SSN_ALREADY_EXISTS_ERROR_CODE } from '@/api-sdk/fr/enums/errorCodes'
import { useUpdateInsuranceProfileMutation } from '@/api-sdk/fr/insurance/insuranceProfile'
import { showToast, Text } from '@/design-system'
import { formatStringList } from '@/foundation/strings'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { FormPage } from '@/shared/common-mobile/personal-info/FormPage'
import { save } from '@/shared/common-mobile/personal-info/save'
import { getErrorMessage, refusedWith } from '../../../identity/apiErrors'
import { getNonEndedNorCancelledBeneficiaries, isChild, isUnattached } from '../../../identity/family'
import { SsnInput } from '../../../identity/SsnInput'
import { holderOf } from '../../../policy/enrollment'
import { useT } from '../../../typed'
import { ssnProblem } from '../ssnRule'
import type { PersonProps } from '../WithPerson'
import { editingScreen } from './editingScreen'

export default editingScreen(UpdateSsn)

/**
 * The children who wait to be covered under a parent's number. Once the holder has one, a child without any is on
 * somebody else's card. `UpdateParentNumbersScreen` is for those who still wait after this.
 */
const findUnattached = ({ person, family }: PersonProps) =>
  isChild(person) || holderOf(family)?.ssn
    ? []
    : getNonEndedNorCancelledBeneficiaries(family).filter((one) => !one.hasAccount && isUnattached(one))

/** The children who are covered under the temporary number that goes. */
const findAttached = ({ person: { ssn }, family }: PersonProps) =>
  getNonEndedNorCancelledBeneficiaries(family).filter(
    ({ hasAccount, referentSsns }) => !hasAccount && !!ssn && referentSsns.includes(ssn),
  )

/** Gives a number to somebody who has none, or only a temporary one. */
function UpdateSsn(known: PersonProps) {
  const { insuranceProfileId, birthDate } = known.person
  const t = useT()
  const close = useCloseScreen()
  const { mutateAsync: updateProfile } = useUpdateInsuranceProfileMutation()
  const [former] = useState(known.person.ssn)
  const [unattached] = useState(() => findUnattached(known))
  const [attached] = useState(() => findAttached(known))

  async function store(ssn: string) {
    await updateProfile({ insuranceProfileId, data: { ssn, ntt: null } })
    for (const { insuranceProfileId: childId, referentSsns } of [...unattached, ...attached])
      await updateProfile({
        insuranceProfileId: childId,
        data: {
          referentSsns: referentSsns.length
            ? referentSsns.map((number) => (number === former ? ssn : number))
            : [ssn],
        },
      })
  }
  const form = useForm({
    initialValues: { ssn: '' },
    rules: { ssn: (ssn) => ssnProblem(ssn, birthDate, t) },
    refusals: { ssn: refusedWith(SSN_ALREADY_EXISTS_ERROR_CODE, t) },
    onSubmit: ({ ssn }) =>
      save('social-security number', store(ssn), () =>
        showToast({ message: t('app:updateSsnScreen.toast'), duration: 2000, onHide: close }),
      ),
  })

  return (
    <FormPage
      title={t('app:updateSsnScreen.title')}
      // The press on a wrong number brings its message.
      form={{ ...form, isValid: !form.errorOf('ssn') }}
      isSaveWanted={form.values.ssn !== '' && !form.isDone}
      failureMessage={form.failure ? getErrorMessage(form.failure, t) : undefined}
    >
      <SsnInput {...form.text('ssn')} enterKeyHint="done" />
      {/* Nobody has been asked yet whose card they are on, and their statements may belong with another insurer. */}
      {unattached.length > 0 && (
        <Text color="grey800">
          {t('app:updateSsnScreen.children', {
            names: formatStringList(unattached.flatMap(({ firstName }) => firstName ?? [])),
          })}
        </Text>
      )}
    </FormPage>
  )
}
