import { Text, TextInput } from '@/design-system'
import { compactIban, isIbanValid } from '@/foundation/iban'
import { useForm } from '../forms/useForm'
import { FormPage } from './FormPage'
import { save } from './save'
import { useT } from './typed'

interface Props {
  /** The stored one, as the field should show it. */
  iban?: string | null
  title: string
  description?: string
  placeholder?: string
  /** Gets it in capitals and without blanks. */
  apiUpdateIban(iban: string): Promise<unknown>
  onSaved(): void
}

export function UpdateIban({ iban: stored, title, description, placeholder, apiUpdateIban, onSaved }: Props) {
  const t = useT()
  const isNew = (iban: string) => compactIban(iban) !== compactIban(stored ?? '')
  const form = useForm({
    initialValues: { iban: stored ?? '' },
    areStored: true,
    rules: {
      iban: (iban) => !isIbanValid(iban) && t('userProfile:profile.personalInfo.update.iban.invalid'),
    },
    onSubmit: ({ iban }) => isNew(iban) && save('IBAN', apiUpdateIban(compactIban(iban)), onSaved),
  })
  return (
    <FormPage
      title={title}
      form={form}
      isSaveWanted={isNew(form.values.iban)}
      onSaved={onSaved}
      failureMessage={t('userProfile:profile.personalInfo.update.iban.toast.error')}
    >
      {description ? <Text>{description}</Text> : null}
      <TextInput
        {...form.text('iban')}
        label={t('userProfile:profile.personalInfo.update.iban.label')}
        placeholder={placeholder}
        autoCapitalize="characters"
        autoCorrect={false}
        enterKeyHint="done"
      />
    </FormPage>
  )
}
