import { useImperativeHandle, useRef, useState } from 'react'
import {
  Pressable,
  StyleSheet,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { Icon, Loader, resolveColor, type Color, type IconProps } from '@/design-system'
import { TextField, type TextFieldHandle, type TextFieldProps } from '@/design-system/fields/TextField'
import { useT } from '@/design-system/texts/useT'

export interface SearchInputProps extends Omit<TextFieldProps, 'style' | 'sx'> {
  onPressCancel?(): void
  alwaysShowCancel?: boolean
  progress?: boolean
  iconVisual?: IconProps['visual']
  /** Colours the icon until the field is first left. It doesn't open the keyboard: `autoFocus` does. */
  defaultFocus?: boolean
  borderColor?: Color
  /** On both sides. */
  margins?: number
  style?: StyleProp<ViewStyle>
  onClick?(event: GestureResponderEvent): void
}

export function SearchInput({
  onPressCancel,
  alwaysShowCancel,
  progress,
  iconVisual,
  defaultFocus = true,
  borderColor = 'grey200',
  margins = 0,
  style,
  onClick,
  onFocus,
  onBlur,
  ref,
  ...field
}: SearchInputProps) {
  const t = useT()
  const input = useRef<TextFieldHandle>(null)
  useImperativeHandle(ref, () => input.current!, [])
  const [hasFocus, setHasFocus] = useState<boolean>()

  return (
    // A larger target for fingers. Keyboards and screen readers go straight to the field.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={(event) => {
        input.current?.focus()
        onClick?.(event)
      }}
      style={[
        styles.frame,
        { marginHorizontal: margins, borderColor: resolveColor(hasFocus ? 'action' : borderColor) },
        style,
      ]}
    >
      {progress ? (
        <Loader size="sm" color="action" />
      ) : (
        <Icon
          visual={iconVisual || 'MagnifyingGlass'}
          variant={(hasFocus ?? defaultFocus) ? 'action' : 'grey500'}
        />
      )}
      <TextField
        role="searchbox"
        aria-label={field.placeholder}
        enterKeyHint="search"
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        {...field}
        ref={input}
        sx={{ flex: 1, minHeight: 46 }}
        onFocus={(event) => {
          setHasFocus(true)
          onFocus?.(event)
        }}
        onBlur={(event) => {
          setHasFocus(false)
          onBlur?.(event)
        }}
      />
      {field.value || alwaysShowCancel ? (
        <Icon
          visual="RoundedCross"
          variant="grey500"
          aria-label={t('ondrel:SearchInputNext.reset')}
          onPress={() => onPressCancel?.()}
        />
      ) : null}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: 'white',
    cursor: 'auto',
  },
})
