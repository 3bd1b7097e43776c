/*
 * Keeps the typed text in its own state and reports it to the parent, which may be told less than
 * the field shows. With `strengthCheck`, a password that fails the rules is reported as undefined
 * while its text stays in the field. The estimator loads lazily, so a password typed early is
 * judged again when it arrives.
 */
import { useEffect, useState } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useLazyPasswordUtils } from '../../fields/passwordRules'
import { strengthLabel } from '../../fields/strengthLabel'
import { useTextsIn } from '../../texts/useT'
import { RevealableInput, type RevealableInputProps } from './RevealableInput'
import { useForeignValue } from './useForeignValue'

export interface PasswordInputProps extends Omit<RevealableInputProps, 'language' | 'onChange'> {
  /** For a password that is being chosen: a weak one is never reported. */
  strengthCheck?: boolean
  /** The page's language, unless given. */
  locale?: RevealableInputProps['language']
  /**
   * Gets undefined only under `strengthCheck`, for a password that is not strong enough or can't
   * be judged yet.
   */
  onChange: (password: string | undefined) => void
}

export function PasswordInput({
  strengthCheck = false,
  locale,
  label,
  value,
  defaultValue,
  onChange,
  ...rest
}: PasswordInputProps) {
  const t = useTextsIn(locale)
  const rules = useLazyPasswordUtils(strengthCheck)
  const [text, setText] = useState(value || defaultValue || '')
  const { noteReport } = useForeignValue(value, defaultValue, (given) => setText(given ?? ''))

  function report(typed: string) {
    const isStrong = rules.isNewPasswordValid(typed) && rules.isNewPasswordStrongEnough(typed)
    const password = isStrong || !strengthCheck ? typed : undefined
    // Notes exactly what the parent is told, undefined included, since a parent that stores it
    // sends it back as `value`.
    noteReport(password)
    onChange(password)
  }

  // What was typed before the estimator came was held back: judge it again.
  const latest = useLatest({ text, report })
  const canJudge = strengthCheck && !!rules.zxcvbn
  // Runs when judging becomes possible, not at each key press. The ref supplies the text and
  // `report` of that moment, and an empty field reports nothing.
  useEffect(() => {
    if (canJudge && latest.current.text) latest.current.report(latest.current.text)
  }, [canJudge, latest])

  // No level is shown for an empty field or before the estimator is there.
  const level = canJudge && text ? rules.getPasswordLevel(text) : undefined
  return (
    <RevealableInput
      placeholder="•••••••••"
      autoComplete={strengthCheck ? 'new-password' : 'current-password'}
      {...rest}
      language={locale}
      label={strengthLabel(label, level, t)}
      value={text}
      onChange={(event) => {
        setText(event.target.value)
        report(event.target.value)
      }}
    />
  )
}
