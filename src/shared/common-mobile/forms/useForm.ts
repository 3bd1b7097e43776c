import { use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Platform } from 'react-native'
import { useForm as useFormStore, useWatch, type FieldValues } from 'react-hook-form'
import { IsInFrontContext, type Focusable } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { failureText } from './failures'

/** The message of a wrong value. `true` is wrong without words, for a field that explains itself. */
type Verdict = string | boolean | null | undefined

export type Rules<Values> = { [Name in keyof Values]?: (value: Values[Name], all: Values) => Verdict }

type NameOf<Values, Value = unknown> = string &
  { [Name in keyof Values]-?: Values[Name] extends Value ? Name : never }[keyof Values]

interface Options<Values> {
  /** Every field, in the order of the screen. A later answer never replaces what is typed. */
  initialValues: Values
  /**
   * They are what the server holds. Who has changed them on another phone would bring the old account or address back by
   * saving, so what nobody has touched here follows a later answer.
   */
  areStored?: boolean
  rules?: NoInfer<Rules<Values>>
  /** The message, for a failure of `onSubmit` that is about that field. It stays until the field changes. */
  refusals?: { [Name in keyof NoInfer<Values>]?: (failure: unknown) => string | false | undefined }
  /** Nothing is sent while this holds. */
  disabled?: boolean
  /** For a form that leads to a payment, as in `useSendGuard`. */
  onlyHere?: boolean
  /** Gets right values only, and runs inside `useSendGuard`: it may throw, or return `DONE`. */
  onSubmit(values: NoInfer<Values>): unknown
}

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>

/**
 * A field shows its error once it is left or the form is sent, and hides it while it is corrected.
 * The rules are asked while rendering, not by the library, which would answer a tick later and keep a message
 * that another field or another language has made untrue.
 */
export function useForm<Values extends object>(options: Options<Values>) {
  type Name = NameOf<Values>
  const { initialValues, areStored, rules, refusals, disabled, onlyHere, onSubmit } = options
  const store = useFormStore<FieldValues>({ defaultValues: initialValues })
  const { errors } = store.formState
  const values = useWatch({ control: store.control }) as Values
  const { guard, ...sending } = useSendGuard({ onlyHere })
  const isInFront = use(IsInFrontContext)
  /** The last failure that a field has taken. Thrown too, it reaches a member who has left the page. */
  const [takenFailure, setTakenFailure] = useState<unknown>()
  const [wasTried, setWasTried] = useState(false)
  const controls = useRef(new Map<Name, Focusable | null>())
  const refused = useRef<Name[]>([])

  const names = Object.keys(initialValues) as Name[]
  // A handler can follow a change before the render that shows it.
  const latest = () => store.getValues() as Values
  const verdictOn = (name: Name, all: Values) => rules?.[name]?.(all[name], all)
  const isValid = !names.some((name) => verdictOn(name, values))

  function errorOf(name: Name) {
    const error = errors[name]
    const verdict = error && (error.type === 'refusal' ? error.message : verdictOn(name, values))
    return typeof verdict === 'string' ? verdict : undefined
  }

  function set(changes: Partial<Values>) {
    for (const [name, value] of Object.entries(changes)) {
      store.setValue(name, value)
      if (store.getFieldState(name).invalid) store.clearErrors(name)
    }
  }

  const change = (name: Name, value: unknown) => set({ [name]: value } as Partial<Values>)

  const followed = useRef(initialValues)
  const follow = useEffectEvent(() => {
    const [former, typed] = [followed.current, latest()]
    for (const name of names)
      if (initialValues[name] !== former[name] && typed[name] === former[name])
        change(name, initialValues[name])
    followed.current = initialValues
  })
  const stored = areStored && JSON.stringify(initialValues)
  useEffect(() => {
    if (stored) follow()
  }, [stored])

  /** Shows what is wrong with the field, and tells whether anything is. */
  function judge(name: Name) {
    const isWrong = Boolean(verdictOn(name, latest()))
    if (isWrong) store.setError(name, { type: 'rule' })
    return isWrong
  }

  function focusFirst(fields: Name[]) {
    const control = fields.map((name) => controls.current.get(name)).find(Boolean)
    // On a phone only a text box takes the focus. Anything else must come out from under the keyboard.
    if (control && !('isFocused' in control)) controls.current.forEach((other) => other?.blur())
    control?.focus()
  }

  function showRefusals(failure: unknown) {
    refused.current = names.filter((name) => {
      const refusal = refusals?.[name]?.(failure)
      const message = refusal && failureText(failure, refusal)
      if (message) store.setError(name, { type: 'refusal', message })
      return message
    })
    return refused.current.length > 0
  }

  const { isSending } = sending
  const focusRefused = useEffectEvent(() => focusFirst(refused.current.splice(0)))
  useEffect(() => {
    if (isSending) return undefined
    // On a phone, a field that can't be changed takes no focus, and Android gives the focus before it draws the change.
    const wait = setTimeout(() => focusRefused())
    return () => clearTimeout(wait)
  }, [isSending, takenFailure])

  async function submit() {
    // The keyboard sends it too.
    if (disabled || !isInFront()) return
    setWasTried(true)
    const wrong = names.filter(judge)
    if (wrong.length) return focusFirst(wrong)
    await guard(async () => {
      store.clearErrors()
      try {
        return await onSubmit(latest())
      } catch (failure) {
        if (showRefusals(failure)) setTakenFailure(failure)
        throw failure
      }
    })
  }

  /** The return key leads to the next field on the screen, and sends from the last. */
  function moveOn(name: Name) {
    const next = names.slice(names.indexOf(name) + 1).find((other) => controls.current.get(other))
    if (next) return judge(name) || focusFirst([next])
    // A phone's keyboard would hide the answer. In a browser, whoever types on after a failure stays in the field.
    if (Platform.OS !== 'web' && !names.some((other) => verdictOn(other, latest())))
      controls.current.get(name)?.blur()
    return submit()
  }

  /** For a `SelectInput`, a `TextArea` and any other control with `value` and `onChange`. */
  const field = <Field extends Name>(name: Field) => ({
    ref: (control: Focusable | null) => void controls.current.set(name, control),
    value: values[name],
    error: errorOf(name),
    // A correction made now wouldn't be sent, and the page closes as if it had been.
    readOnly: isSending,
    onChange: (value: Values[Field]) => change(name, value),
    onBlur: () => void judge(name),
  })

  /** For a `TextInput`, masked or not, and a `PasswordInput`. */
  const text = <Field extends Name & NameOf<Values, string>>(name: Field) => ({
    ...field(name),
    enterKeyHint: 'next' as const,
    // Browsers know only this older name of `submitBehavior`.
    blurOnSubmit: false,
    onSubmitEditing: () => void moveOn(name),
  })

  /** For a `DateInput`. The value is "yyyy-mm-dd", absent while the field is empty, null while it is no date. */
  const date = (name: Name & NameOf<Values, string | null | undefined>) => ({
    ...field(name),
    value: (values[name] ?? undefined) as string | undefined,
    onChange: (day?: string) => change(name, day),
    onIncomplete: () => change(name, null),
  })

  /** For a `Checkbox`, which has no place for a message: show `errorOf(name)` below it. */
  const checkbox = (name: Name & NameOf<Values, boolean>) => ({
    ref: field(name).ref,
    checked: Boolean(values[name]),
    onChange: (checked: boolean) => change(name, checked),
  })

  return {
    field,
    text,
    date,
    checkbox,
    values,
    set,
    errorOf,
    isValid,
    submit,
    ...sending,
    /** Only what no field has taken as its refusal. */
    failure: sending.failure === takenFailure ? undefined : sending.failure,
    /** Sending was tried, and a field is still wrong. */
    isIncomplete: wasTried && !isValid,
  }
}
