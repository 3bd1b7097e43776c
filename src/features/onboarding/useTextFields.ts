import { useRef, useState } from 'react'
import type { TextFieldHandle, TextInputProps } from '@/design-system'
import { useT } from './typed'
import type { Validator } from './validators'

interface Options<Name extends string> {
  /** In the order of the fields on the screen. A field without one is not part of the form. */
  validators: Record<Name, Validator | undefined>
  /** Read once: a later answer of the server never replaces what is typed. */
  initialValues: Partial<Record<NoInfer<Name>, string | null>>
  progress?: boolean
  onSubmit(values: Record<Name, string>): void
}

/** Text fields that show their error once they are left, and that the return key walks through. */
export function useTextFields<Name extends string>(options: Options<Name>) {
  const { validators, initialValues, progress, onSubmit } = options
  const t = useT()
  const all = Object.keys(validators) as Name[]
  const names = all.filter((name) => validators[name])
  const [values, setValues] = useState(
    () => Object.fromEntries(all.map((name) => [name, initialValues[name] ?? ''])) as Record<Name, string>,
  )
  const [judged, setJudged] = useState<Name[]>([])
  const handles = useRef(new Map<Name, TextFieldHandle | null>())

  const errorOf = (name: Name) => validators[name]?.(values[name], t).error
  const firstWrong = names.find(errorOf)
  const judge = (name: Name) => setJudged((before) => [...before, name])

  const setter = (name: Name) => (text: string) => {
    if (!validators[name]) return
    setValues((before) => ({ ...before, [name]: text }))
    setJudged((before) => before.filter((other) => other !== name))
  }

  function submit() {
    if (progress) return
    if (!firstWrong) return onSubmit(values)
    setJudged(names)
    handles.current.get(firstWrong)?.focus()
  }

  function moveOn(name: Name) {
    const next = names[names.indexOf(name) + 1]
    if (!next) submit()
    else if (errorOf(name)) judge(name)
    else handles.current.get(next)?.focus()
  }

  const field = (name: Name): TextInputProps => ({
    ref: (handle) => void handles.current.set(name, handle),
    value: values[name],
    error: judged.includes(name) && errorOf(name),
    autoCorrect: false,
    enterKeyHint: 'next',
    // Browsers know only this older name of `submitBehavior`.
    blurOnSubmit: name === names.at(-1) && !firstWrong,
    onChange: setter(name),
    onBlur: () => judge(name),
    onSubmitEditing: () => moveOn(name),
  })

  return { field, setter, submit, isValid: !firstWrong }
}
