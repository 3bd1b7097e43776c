import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PressAreaProps } from '../press/PressArea'
import { RadioMark } from '../selection/marks'
import { SwitchMark } from '../selection/Switch'
import { plainText } from '../typography/plainText'
import { ListItemOption, type ListItemOptionProps } from './ListItemOption'

type Option = ListItemOptionProps | undefined
type Choice = Pick<PressAreaProps, 'role' | 'aria-checked' | 'disabled' | 'onPress'>

/** A row that ends in a radio, or in a switch and has no press of its own, is that control as a whole. */
export function choiceOf(option: Option, onPress: PressAreaProps['onPress']): Choice | undefined {
  if (option?.type === 'radio') {
    const { checked = false, disabled } = option
    return { role: 'radio', 'aria-checked': checked, disabled, onPress: onPress ?? option.onPress }
  }
  if (option?.type === 'switch' && !onPress) {
    const { value = false, disabled, onChange } = option
    return { role: 'switch', 'aria-checked': value, disabled, onPress: () => onChange?.(!value) }
  }
  return undefined
}

export const isControl = (option: Option) =>
  option?.type === 'switch' || option?.type === 'button' || option?.type === 'icon_button'

export const isWords = (option: Option) => option?.type === 'text' || option?.type === 'colored_tag'

interface RowEndProps {
  option: ListItemOptionProps
  /** Names an option that has no words. */
  title: ReactNode
  /** The row holds the role and the press. */
  isMark?: boolean
  disabled?: boolean
  /** Stands under the title. */
  isStacked?: boolean
}

export function RowEnd({ option, title, isMark, disabled, isStacked }: RowEndProps) {
  const words = isStacked ? styles.below : styles.beside
  switch (option.type) {
    case 'radio':
      return <RadioMark checked={option.checked} disabled={disabled || option.disabled} />
    case 'switch': {
      const control = { ...option, disabled: disabled || option.disabled }
      return isMark ? (
        <SwitchMark {...control} />
      ) : (
        <ListItemOption aria-label={plainText(title)} {...control} />
      )
    }
    case 'progress':
      return <ListItemOption aria-label={plainText(title)} {...option} />
    case 'text':
      return <ListItemOption {...option} style={[words, option.style]} />
    case 'colored_tag':
    case 'button':
      return (
        <View style={words}>
          <ListItemOption {...option} />
        </View>
      )
    default:
      return <ListItemOption {...option} />
  }
}

const styles = StyleSheet.create({
  // Long words at the end wrap, and leave the title its room.
  beside: { maxWidth: '50%' },
  below: { alignSelf: 'flex-start', maxWidth: '100%', marginTop: 4 },
})
