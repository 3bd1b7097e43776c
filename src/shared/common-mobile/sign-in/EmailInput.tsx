import { TextInput, type TextInputProps } from '@/design-system'
import { useT } from './typed'

/** The address as the name of the account, which is how password managers find it. */
export function EmailInput(props: TextInputProps) {
  const t = useT()
  return (
    <TextInput
      label={t('commonMobile:login.email')}
      inputMode="email"
      autoComplete="username"
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      {...props}
    />
  )
}
