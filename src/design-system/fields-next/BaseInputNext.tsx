import { useImperativeHandle, useRef, useState, type ReactNode } from 'react'
import type { GestureResponderEvent, TextInputChangeEvent, ViewStyle } from 'react-native'
import { Box } from '../box/Box'
import type { Sx } from '../box/sx'
import { getInputStyle } from '../fields/getInputStyle'
import { TextField, type TextFieldHandle, type TextFieldProps } from '../fields/TextField'
import { useIsCondensed } from '../theme/useIsCondensed'
import { TextNextSafe } from '../typography/TextNext'
import { useAutosize, useElementAttributes, type ElementAttributes } from './browserField'
import { FieldBox } from './FieldBox'
import { useInputWrapperNextContext } from './InputWrapperNext'
import { useUncontrolled } from './useUncontrolled'

const types = {
  text: {},
  number: { inputMode: 'decimal' },
  tel: { inputMode: 'tel' },
  search: { inputMode: 'search' },
  email: { inputMode: 'email', autoCapitalize: 'none', autoCorrect: false },
  url: { inputMode: 'url', autoCapitalize: 'none', autoCorrect: false },
  password: { secureTextEntry: true, autoCapitalize: 'none', autoCorrect: false },
} satisfies Record<string, TextFieldProps>

export interface BaseInputNextProps
  extends Omit<TextFieldProps, 'onChange' | 'onChangeText' | 'onPress'>, ElementAttributes {
  name?: string
  /** Picks the keyboard. The value is a text whatever the type. */
  type?: keyof typeof types
  onChange?: (text: string, event: TextInputChangeEvent) => void
  onPress?: (event: GestureResponderEvent) => void
  prefix?: ReactNode
  suffix?: ReactNode
  /** "auto" for one that holds a control. */
  prefixPointerEvents?: ViewStyle['pointerEvents']
  suffixPointerEvents?: ViewStyle['pointerEvents']
  error?: boolean
  required?: boolean
  /** With `multiline`: grows and shrinks with its text. */
  autosize?: boolean
  cursor?: Sx['cursor']
}

function Affix({ children, pointerEvents = 'none' }: { children: ReactNode } & Pick<Sx, 'pointerEvents'>) {
  const size = useIsCondensed() ? '$text200' : '$text300'
  if (!children) return null
  return (
    <Box sx={{ pointerEvents, userSelect: 'none' }}>
      <TextNextSafe size={size} color="$grey700" sx={{ paddingHorizontal: '$px4' }}>
        {children}
      </TextNextSafe>
    </Box>
  )
}

export function BaseInputNext(props: BaseInputNextProps) {
  const { prefix, suffix, prefixPointerEvents, suffixPointerEvents, cursor = 'text', ...input } = props
  const { value, defaultValue, onChange, onFocus, onBlur, onPress, ref, ...element } = input
  const { id, type = 'text', name, title, min, max, error, required, autosize, sx, ...rest } = element
  const { disabled, readOnly, multiline } = rest
  const ties = useInputWrapperNextContext()
  const isCondensed = useIsCondensed()
  const [text, setText] = useUncontrolled({ value, defaultValue, finalValue: '', onChange })
  const [focused, setFocused] = useState(false)
  const field = useRef<TextFieldHandle>(null)
  useImperativeHandle(ref, () => field.current!, [])
  useElementAttributes(field, { title, min, max })
  useAutosize(field, text, Boolean(multiline && autosize))

  const state = { error, disabled, readOnly }
  const { color } = getInputStyle(state)

  function pressFrame(event: GestureResponderEvent) {
    onPress?.(event)
    if (!disabled) field.current?.focus()
  }

  return (
    <FieldBox {...state} focused={focused && !disabled} cursor={cursor} onPress={pressFrame}>
      <Affix pointerEvents={prefixPointerEvents}>{prefix}</Affix>
      <TextField
        id={id}
        {...ties}
        aria-label={ties['aria-label'] ?? title}
        aria-required={required}
        invalid={error}
        dataSet={{ name }}
        {...types[type]}
        {...rest}
        ref={field}
        value={text}
        sx={{
          flex: 1,
          minHeight: multiline && !autosize ? 96 : isCondensed ? 34 : 46,
          paddingHorizontal: 0,
          paddingVertical: isCondensed ? 7 : 11,
          fontSize: isCondensed ? '$text200' : '$text300',
          color,
          ...sx,
        }}
        onChange={(event) => setText(event.nativeEvent.text, event)}
        // On a phone the text box keeps its presses. In a browser they reach the frame.
        onPress={onPress && ((event) => onPress(event as GestureResponderEvent))}
        onFocus={(event) => {
          setFocused(true)
          onFocus?.(event)
        }}
        onBlur={(event) => {
          setFocused(false)
          onBlur?.(event)
        }}
      />
      <Affix pointerEvents={suffixPointerEvents}>{suffix}</Affix>
    </FieldBox>
  )
}
