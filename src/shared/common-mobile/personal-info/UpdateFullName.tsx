import type { Id } from '@/api-sdk/core'
import { TextInput } from '@/design-system'
import { requiredField } from '@/foundation/validation'
import { useForm } from '../forms/useForm'
import { FormPage } from './FormPage'
import { save } from './save'
import { useT } from './typed'

interface FullName {
  firstName: string
  lastName: string
}

interface Props {
  user: { id: Id } & FullName
  apiUpdateFullName(change: { userId: Id } & FullName): Promise<unknown>
  onSaved(): void
}

export function UpdateFullName({ user, apiUpdateFullName, onSaved }: Props) {
  const t = useT()
  const required = (text: string) =>
    !requiredField(text) && t('userProfile:profile.personalInfo.update.required')
  const isNew = ({ firstName, lastName }: FullName) =>
    firstName !== user.firstName || lastName !== user.lastName
  const form = useForm({
    initialValues: { firstName: user.firstName, lastName: user.lastName },
    areStored: true,
    rules: { firstName: required, lastName: required },
    onSubmit: (name) => isNew(name) && save('name', apiUpdateFullName({ userId: user.id, ...name }), onSaved),
  })
  return (
    <FormPage
      title={t('userProfile:profile.personalInfo.update.name.title')}
      form={form}
      isSaveWanted={isNew(form.values)}
      onSaved={onSaved}
    >
      <TextInput
        {...form.text('firstName')}
        label={t('userProfile:profile.personalInfo.update.name.firstName')}
        placeholder="Alex"
        autoFocus
        autoCorrect={false}
      />
      <TextInput
        {...form.text('lastName')}
        label={t('userProfile:profile.personalInfo.update.name.lastName')}
        placeholder="Martin"
        autoCorrect={false}
        enterKeyHint="done"
      />
    </FormPage>
  )
}
