import { useEffect, useRef, useState } from 'react'
import { Platform } from 'react-native'
import { useLatest } from '@/foundation/hooks'

export type SelectValue = string | number

export interface SelectItem<Value extends SelectValue = SelectValue> {
  value: Value
  label?: string
  /** What the closed field shows, where that differs from the list. */
  activeLabel?: string
}

export interface SelectionProps<Value extends SelectValue> {
  items: readonly SelectItem<Value>[]
  value?: Value | null
  /** Where an iPhone's wheel comes to rest when nothing is chosen. Else it is the first item. */
  defaultValue?: Value
  autoFocus?: boolean
  disabled?: boolean
  readOnly?: boolean
  /** Holds the choice back until this button is pressed; elsewhere than on iOS, until the list closes. */
  iOSOnlySaveButtonLabel?: string
  /** Holds the choice back until the list closes. */
  changeOnBlur?: boolean
  onChange: (value: Value, index: number) => void
  onFocus?: () => void
  onBlur?: () => void
}

export const labelOf = (item: SelectItem) => item.label ?? String(item.value)

/** When a select is open, and when its choice is reported. Items go by their index. */
export function useSelection<Value extends SelectValue>(props: SelectionProps<Value>) {
  const { items, value, changeOnBlur, onChange } = props
  const holdsBack = !!props.iOSOnlySaveButtonLabel || !!changeOnBlur
  const indexOf = (wanted?: Value | null) => items.findIndex((item) => item.value === wanted)
  const index = indexOf(value)
  const [isOpen, setOpen] = useState(false)
  const [pending, setPending] = useState(index)
  // Android tells of a choice and of its dialog's closing in one go, before anything is drawn again.
  const isStillOpen = useRef(false)

  function report(chosen: number) {
    const item = items[chosen]
    if (item && chosen !== index) onChange(item.value, chosen)
  }

  const move = holdsBack ? setPending : report

  function open() {
    if (props.disabled || props.readOnly || isStillOpen.current) return
    isStillOpen.current = true
    setOpen(true)
    // A wheel can't show "nothing": it would rest on an item that can't be chosen by turning to it. In a list each item
    // can be pressed, and whoever closes it without a press has chosen nothing.
    const hasWheel = Platform.OS === 'ios'
    move(index < 0 && hasWheel ? Math.max(indexOf(props.defaultValue), 0) : index)
    props.onFocus?.()
  }

  function finish(reportsPending?: boolean) {
    if (!isStillOpen.current) return
    isStillOpen.current = false
    setOpen(false)
    if (reportsPending) report(pending)
    props.onBlur?.()
  }

  const latest = useLatest({ open, autoFocus: props.autoFocus })
  useEffect(() => {
    if (latest.current.autoFocus) latest.current.open()
  }, [latest])

  return {
    isOpen,
    index,
    shownIndex: isOpen && holdsBack ? pending : index,
    open,
    move,
    close: () => finish(changeOnBlur),
    save: () => finish(holdsBack),
    /** For a list that closes by the choice itself. */
    choose(chosen: number) {
      report(chosen)
      finish()
    },
  }
}

export type Selection = ReturnType<typeof useSelection>
