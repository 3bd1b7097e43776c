import { useImperativeHandle, useRef, useState, type KeyboardEvent, type Ref } from 'react'
import type { View } from 'react-native'
import { HStack } from '../box/stacks'
import { FieldBox } from '../fields-next/FieldBox'
import { useInputWrapperNextContext } from '../fields-next/InputWrapperNext'
import { getInputStyle } from '../fields/getInputStyle'
import { Icon } from '../icon/Icon'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import { useT } from '../texts/useT'
import { useIsCondensed } from '../theme/useIsCondensed'
import { TextNext } from '../typography/TextNext'
import { MultipleSelectTag } from './MultipleSelectTag'
import type { Option } from './selectOptions'

export interface SelectFieldProps extends Pick<PressAreaProps, 'disabled' | 'aria-label' | 'testID'> {
  name?: string
  placeholder?: string
  required?: boolean
  onBlur?: () => void
  ref?: Ref<View>
}

interface Props<Value extends string> extends SelectFieldProps {
  listId: string
  selection: Option<Value>[]
  multiple?: boolean
  error: boolean
  isOpen: boolean
  onOpen: () => void
  onRemove: (value: Value) => void
  onClear?: () => void
}

/** The closed select: its choice or its tags, and the arrow or the cross. */
export function SelectField<Value extends string>(props: Props<Value>) {
  const { listId, selection, multiple, error, isOpen, onOpen, onRemove, onClear, ...field } = props
  const { name, placeholder, required, onBlur, ref, ...area } = field
  const { disabled } = area
  const t = useT()
  const ties = useInputWrapperNextContext()
  const isCondensed = useIsCondensed()
  const [hasFocus, setHasFocus] = useState(false)
  const control = useRef<View>(null)
  useImperativeHandle(ref, () => control.current!, [])

  const focused = (hasFocus || isOpen) && !disabled
  const words = selection.map(({ label }) => label).join(', ')
  const { color } = getInputStyle({ disabled })
  const icon = { size: isCondensed ? 12 : 16, color: focused ? '$indigo500' : '$grey600' } as const

  function onKeyDown(event: KeyboardEvent) {
    const last = selection.at(-1)
    if (event.key === 'Backspace' && multiple && last) onRemove(last.value)
    if (event.key !== 'ArrowDown' && event.key !== 'ArrowUp') return
    event.preventDefault()
    onOpen()
  }

  return (
    <FieldBox {...{ error, disabled, focused }} cursor="pointer" onPress={disabled ? undefined : onOpen}>
      <HStack gap="$px4" sx={{ flex: 1, flexWrap: 'wrap', alignItems: 'center', paddingVertical: '$px4' }}>
        {multiple &&
          selection.map(({ value, label }) => (
            <MultipleSelectTag key={value} disabled={disabled} onClose={() => onRemove(value)}>
              {label}
            </MultipleSelectTag>
          ))}
        <PressArea
          {...ties}
          {...area}
          ref={control}
          role="combobox"
          aria-haspopup="dialog"
          aria-expanded={isOpen}
          aria-controls={isOpen ? listId : undefined}
          aria-required={required}
          aria-invalid={error || undefined}
          accessibilityValue={{ text: words || placeholder }}
          dataSet={{ name }}
          // The halo of the box shows the focus.
          sx={{
            flexGrow: 1,
            flexShrink: 1,
            minWidth: 24,
            minHeight: 24,
            justifyContent: 'center',
            outlineWidth: 0,
          }}
          onPress={onOpen}
          onKeyDown={onKeyDown}
          onFocus={() => setHasFocus(true)}
          onBlur={() => {
            setHasFocus(false)
            if (!isOpen) onBlur?.()
          }}
        >
          <TextNext
            size={isCondensed ? '$text200' : '$text300'}
            color={selection.length || disabled ? color : '$grey700'}
            // The tags show it. A browser's screen reader takes the value from here.
            sx={
              multiple && words
                ? { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 }
                : {}
            }
          >
            {selection.length ? words : placeholder}
          </TextNext>
        </PressArea>
      </HStack>
      {onClear ? (
        <PressArea
          aria-label={t('ondrel:SelectNext.clear')}
          onPress={() => {
            // The cross is about to go, and would take the focus with it.
            control.current?.focus()
            onClear()
          }}
          sx={{ padding: 6, marginRight: -6 }}
        >
          <Icon visual="Close" {...icon} />
        </PressArea>
      ) : (
        <Icon visual="ArrowUpDown" {...icon} {...(disabled && { color: '$grey400' })} />
      )}
    </FieldBox>
  )
}
