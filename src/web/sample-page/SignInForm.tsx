import { isNetworkError } from '@/api-sdk/core'
import { Alert, HeadingNext } from '@/design-system'
import { Button, Card, Input } from '@/design-system/web'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { isInvalidCredentials, needsSecondFactor } from '@/shared/common-mobile/sign-in/loginErrors'
import { useSignIn } from '../client/session'
import { useT } from './useT'

function reasonOf(failure: unknown) {
  if (isInvalidCredentials(failure)) return 'samplePage:signIn.refused'
  if (needsSecondFactor(failure)) return 'samplePage:signIn.confirm'
  return isNetworkError(failure) ? 'samplePage:offline' : 'samplePage:failed'
}

export function SignInForm() {
  const t = useT()
  const signIn = useSignIn()
  const required = (value: string) => !value.trim() && t('samplePage:signIn.missing')
  const form = useForm({
    initialValues: { email: '', password: '' },
    rules: { email: required, password: required },
    onSubmit: signIn,
  })

  /** A page's field hands on its event, not its text. */
  const field = (name: 'email' | 'password') => {
    const { onChange, ...rest } = form.text(name)
    return {
      ...rest,
      type: name,
      label: t(`samplePage:signIn.${name}`),
      onChange: ({ target }: { target: { value: string } }) => onChange(target.value),
    }
  }

  const { failure } = form
  return (
    <Card gap={4}>
      <HeadingNext level="h2" size="md">
        {t('samplePage:signIn.title')}
      </HeadingNext>
      <Input {...field('email')} autoComplete="username" />
      <Input {...field('password')} />
      {failure ? (
        <Alert
          isAnswer
          variant={needsSecondFactor(failure) ? 'warning' : 'negative'}
          title={t(reasonOf(failure))}
        />
      ) : null}
      <Button progress={form.isSending} onClick={form.submit}>
        {t('samplePage:signIn.cta')}
      </Button>
    </Card>
  )
}
