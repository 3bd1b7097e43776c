import { useState } from 'react'
import type { Language } from '@/foundation/texts'
import { useLazyPasswordUtils } from '../../fields/passwordRules'
import { strengthLabel } from '../../fields/strengthLabel'
import { useTextsIn } from '../../texts/useT'
import { BaseInput, type BaseInputProps } from './BaseInput'
import { RevealableInput, type RevealableInputProps } from './RevealableInput'

/** Says how strong the password is, and leaves it to the page what to accept. */
function NewPasswordInput({ label, onChange, ...rest }: RevealableInputProps) {
  const t = useTextsIn(rest.language)
  const { getPasswordLevel } = useLazyPasswordUtils()
  const [typed, setTyped] = useState<string>()
  const level = typed === undefined ? undefined : getPasswordLevel(rest.value ?? typed)
  return (
    <RevealableInput
      autoComplete="new-password"
      {...rest}
      label={strengthLabel(label, level, t)}
      onChange={(event) => {
        setTyped(event.target.value)
        onChange?.(event)
      }}
    />
  )
}

export interface InputProps extends Omit<BaseInputProps, 'type' | 'multiline'> {
  type?: BaseInputProps['type'] | 'new-password'
  /** Of a password's texts. The page's, unless given. */
  language?: Language
}

/** A field of one line, by its `type`. `onChange` gets the page's own event. */
export function Input({ type, language, ...rest }: InputProps) {
  if (type === 'new-password') return <NewPasswordInput {...rest} language={language} />
  if (type === 'password') return <RevealableInput {...rest} language={language} />
  return <BaseInput {...rest} type={type} />
}
