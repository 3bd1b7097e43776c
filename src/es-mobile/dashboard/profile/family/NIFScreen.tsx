import { Button, TextInput } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { esFieldValidators } from '../../../formats/validators'
import { ChatWithUs } from '../../../support/ChatWithUs'
import { useT, type EsScreen } from '../../../typed'
import { useAnswers } from './context'
import { compactNIF } from './steps'

export default function NIFScreen({ navigation }: EsScreen<'AddDependentNIF'>) {
  const t = useT()
  const [answers, setAnswers] = useAnswers()
  const form = useForm({
    initialValues: { nif: answers.nif ?? '' },
    rules: {
      nif: (nif) =>
        !esFieldValidators.personNIF(compactNIF(nif)) && t('app:profile.addDependent.nif.invalid'),
    },
    onSubmit({ nif }) {
      setAnswers({ ...answers, nif: compactNIF(nif) })
      navigation.navigate('AddPartnerDependentCivilStatus')
    },
  })
  return (
    <StepPage
      emoji="🪪"
      title={t('app:profile.addDependent.nif.title')}
      footer={<Button onPress={form.submit}>{t('userProfile:profile.addDependent.continueForm')}</Button>}
    >
      <TextInput
        {...form.text('nif')}
        label={t('app:profile.addDependent.nif.label')}
        placeholder="12345678Z"
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
      />
      {/* Whoever has just moved to Spain may wait months for theirs. */}
      <ChatWithUs variant="list" text={t('app:profile.addDependent.nif.none')} />
    </StepPage>
  )
}
