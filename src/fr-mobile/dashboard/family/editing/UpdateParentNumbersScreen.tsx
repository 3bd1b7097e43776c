import { useUpdateInsuranceProfileMutation } from '@/api-sdk/fr/insurance/insuranceProfile'
import { Checkbox, Text } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { FormPage } from '@/shared/common-mobile/personal-info/FormPage'
import { save } from '@/shared/common-mobile/personal-info/save'
import { OtherCase } from '@/shared/common-mobile/screens/OtherCase'
import { getErrorMessage } from '../../../identity/apiErrors'
import { isNewborn } from '../../../identity/family'
import { useT } from '../../../typed'
import type { PersonProps } from '../WithPerson'
import { editingScreen } from './editingScreen'
import { referentsFor } from './referents'

const TEXTS = 'onboarding:addBeneficiaryAttachedParentScreen'
const MOST_PARENTS = 2

export default editingScreen(UpdateParentNumbers)

/** Nobody need be ticked: the child may be on the card of a parent who isn't on the contract. */
function UpdateParentNumbers({ person, family }: PersonProps) {
  const t = useT()
  const close = useCloseScreen()
  const { mutateAsync: updateProfile } = useUpdateInsuranceProfileMutation()
  const { insuranceProfileId } = person
  const age = isNewborn(person) ? 'newborn' : 'older'
  const firstName = person.firstName ?? ''
  const referents = referentsFor(person, family)
  const tickedIn = (values: Record<string, boolean>) =>
    referents.flatMap(({ ssn }) => (values[ssn] ? ssn : []))
  const form = useForm({
    initialValues: Object.fromEntries(referents.map(({ ssn, isNoted }) => [ssn, isNoted])),
    areStored: true,
    onSubmit: (values) =>
      save(
        'parents’ numbers',
        updateProfile({ insuranceProfileId, data: { referentSsns: tickedIn(values) } }),
        close,
      ),
  })
  const isFull = tickedIn(form.values).length >= MOST_PARENTS

  return (
    <FormPage
      title={t(`${TEXTS}.title`, { firstName })}
      form={form}
      isSaveWanted={referents.some(({ ssn, isNoted }) => Boolean(form.values[ssn]) !== isNoted)}
      onSaved={close}
      failureMessage={form.failure ? getErrorMessage(form.failure, t) : undefined}
    >
      <Text>{t(`${TEXTS}.subtitle.${age}`, { firstName })}</Text>
      {referents.map(({ ssn, name }) => (
        <Checkbox key={ssn} {...form.checkbox(ssn)} label={name} disabled={isFull && !form.values[ssn]} />
      ))}
      <OtherCase question={t(`${TEXTS}.otherCard`)} answer={t(`${TEXTS}.otherCardHint`, { firstName })} />
    </FormPage>
  )
}
