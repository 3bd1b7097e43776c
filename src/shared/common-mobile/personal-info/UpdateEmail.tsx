import { EMAIL_TAKEN_ERROR_CODE, isApiError, isSameId, useCurrentUserId, type Id } from '@/api-sdk/core'
import { Text, TextInput } from '@/design-system'
import { isEmailValid } from '@/foundation/validation'
import { useForm } from '../forms/useForm'
import { FormPage } from './FormPage'
import { LoginCheck, useLoginCheck } from './LoginCheck'
import { save } from './save'
import { useT } from './typed'

interface Props {
  user: { id: Id; firstName?: string | null; email?: string | null }
  apiUpdateEmail(change: { userId: Id; email: string }): Promise<unknown>
  onSaved(): void
}

const isTaken = (failure: unknown) => isApiError(failure) && failure.kivocode === EMAIL_TAKEN_ERROR_CODE

export function UpdateEmail({ user, apiUpdateEmail, onSaved }: Props) {
  const t = useT()
  const isOwn = isSameId(user.id, useCurrentUserId())
  const { isConfirmed, check } = useLoginCheck()
  const isNew = (email: string) => email.trim() !== user.email
  const form = useForm({
    initialValues: { email: user.email ?? '' },
    areStored: true,
    rules: {
      email: (email) =>
        !isEmailValid(email.trim()) && t('userProfile:profile.personalInfo.update.email.invalid'),
    },
    refusals: { email: (failure) => isTaken(failure) && t('app:errorEmailAlreadyTaken') },
    onSubmit: ({ email }) =>
      isNew(email) &&
      (!isOwn || isConfirmed(email.trim())) &&
      save('e-mail address', apiUpdateEmail({ userId: user.id, email: email.trim() }), onSaved),
  })
  return (
    <FormPage
      title={t('userProfile:profile.personalInfo.update.email.title')}
      form={form}
      isSaveWanted={isNew(form.values.email) && !form.errorOf('email')}
      onSaved={onSaved}
    >
      {/* Only a relative with a login has an address to change. */}
      {!isOwn && (
        <Text color="grey800">
          {t('userProfile:profile.personalInfo.update.email.relative', { firstName: user.firstName })}
        </Text>
      )}
      <TextInput
        {...form.text('email')}
        label={t('userProfile:profile.personalInfo.update.email.label')}
        autoFocus
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="done"
      />
      <LoginCheck {...check} onConfirmed={form.submit} />
    </FormPage>
  )
}
