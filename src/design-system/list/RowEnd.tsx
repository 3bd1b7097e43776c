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

interface RowEndProps {
  option: ListItemOptionProps
  /** Names an option that has no words. */
  title: ReactNode
  /** The row holds the role and the press. */
  isMark?: boolean
  disabled?: boolean
}

export function RowEnd({ option, title, isMark, disabled }: RowEndProps) {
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
      return <ListItemOption {...option} style={[styles.words, option.style]} />
    case 'colored_tag':
    case 'button':
      return (
        <View style={styles.words}>
          <ListItemOption {...option} />
        </View>
      )
    default:
      return <ListItemOption {...option} />
  }
}

// With large letters the words at the end wrap, and leave the title its room.
const styles = StyleSheet.create({ words: { maxWidth: '50%' } })
