import { Button, Text, TextInput } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { SSN_FORMAT } from '../../../../identity/masks'
import { useTmpBeneficiary, useTmpBeneficiaryUpdate } from '../../../../store/tmpBeneficiary'
import { useT, type FrScreen } from '../../../../typed'
import { useContactUs } from '../../../help/support-chat/useContactUs'
import { HealthCard } from '../../HealthCard'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import { ssnProblem } from '../../ssnRule'
import { afterChildNumber } from '../steps'

const TEXTS = 'onboarding:addBeneficiaryChildSsnScreen'

export default function ChildSsnScreen({ navigation }: FrScreen<'AddBeneficiaryChildSSN'>) {
  const t = useT()
  const { firstName = '', birthDate, ssn } = useTmpBeneficiary()
  const update = useTmpBeneficiaryUpdate()
  const contactUs = useContactUs()
  const form = useForm({
    initialValues: { ssn: ssn ?? '' },
    rules: { ssn: (typed) => ssnProblem(typed, birthDate, t) },
    onSubmit(values) {
      update({ ssn: values.ssn.toUpperCase(), referentSsns: [] })
      navigation.navigate(afterChildNumber(birthDate))
    },
  })

  return (
    <AddBeneficiaryWrapper
      header={<HealthCard />}
      title={t(`${TEXTS}.title`, { firstName })}
      subtitle={t(`${TEXTS}.subtitle`)}
      footer={<Button onPress={form.submit}>{t('onboarding:addBeneficiary.continue')}</Button>}
    >
      <TextInput {...form.text('ssn')} label={t(`${TEXTS}.label`)} mask={SSN_FORMAT} />
      <Text color="grey800">
        {t.rich(`${TEXTS}.noNumber`, {
          contactLink: <InlineLink onPress={() => contactUs({ page: 'add_beneficiary' })} />,
        })}
      </Text>
    </AddBeneficiaryWrapper>
  )
}
