/*
 * Maps the description of a row's end to the component that draws it. Each case drops the type and
 * passes on the other fields, mostly after a few defaults that the option can override. RowEnd
 * calls this after it has handled marks, names and widths.
 */
import type { ReactNode } from 'react'
import { Box } from '../box/Box'
import { Button, type ButtonProps } from '../buttons/Button'
import { IconButton, type IconButtonProps } from '../buttons/IconButton'
import { ProgressBar, type ProgressBarProps } from '../feedback/ProgressBar'
import { Tag, type TagProps } from '../feedback/Tag'
import { Icon, type IconProps } from '../icon/Icon'
import { Loader } from '../loader/Loader'
import { lookUp } from '../pictures/lookUp'
import { RadioInput, type RadioInputProps } from '../selection/RadioInput'
import { Switch } from '../selection/Switch'
import type { SwitchProps } from '../selection/switchProps'
import { Text, type TextProps } from '../typography/Text'
import { withoutType } from './Decor'

/**
 * The type decides which other fields are allowed. A new member needs a case in the switch below,
 * or it draws nothing, and a place in isControl or isWords if it is pressed by itself or holds
 * words.
 */
export type ListItemOptionProps =
  | ({ type: 'switch' } & SwitchProps)
  | ({ type: 'colored_tag' } & TagProps)
  | { type: 'caret'; direction?: 'down' | 'up' | 'left' | 'right'; variant?: IconProps['variant'] }
  | ({ type: 'icon' } & IconProps)
  | ({ type: 'progress'; width?: number } & ProgressBarProps)
  | ({ type: 'icon_button' } & IconButtonProps)
  | ({ type: 'radio' } & RadioInputProps)
  | ({ type: 'text'; text: ReactNode } & Omit<TextProps, 'children'>)
  | ({ type: 'button'; buttonLabel: string } & Omit<ButtonProps, 'children'>)
  | { type: 'spinner' }

const turnedCarets = { down: 'ArrowDownAlt', up: 'ArrowUpAlt' } as const

/** The one thing at the end of a row. */
export function ListItemOption(option: ListItemOptionProps) {
  switch (option.type) {
    case 'switch':
      return <Switch {...withoutType(option)} />
    case 'colored_tag':
      // Zero lines means no limit, so a long tag wraps instead of being cut, unless the option
      // sets its own number.
      return <Tag highContrast numberOfLines={0} {...withoutType(option)} />
    case 'caret': {
      // Without a direction the lookup finds no entry, and the caret points right.
      const visual = lookUp(turnedCarets, option.direction) ?? 'ArrowRightAlt'
      return <Icon visual={visual} size="size16" variant={option.variant ?? 'grey500'} />
    }
    case 'icon':
      return <Icon {...withoutType(option)} />
    case 'progress':
      return (
        <Box sx={{ width: option.width ?? 66 }}>
          <ProgressBar size="sm" {...withoutType(option)} />
        </Box>
      )
    case 'icon_button':
      return <IconButton {...withoutType(option)} />
    case 'radio':
      return <RadioInput {...withoutType(option)} />
    case 'text': {
      // The text becomes the children, and sx is taken out so that it can be merged: spreading it
      // whole would drop the tabular figures, which give digits equal widths.
      const { text, sx, ...look } = withoutType(option)
      return (
        <Text weight="medium" textAlign="right" {...look} sx={{ fontVariant: ['tabular-nums'], ...sx }}>
          {text}
        </Text>
      )
    }
    case 'button': {
      // The label is taken out because Button receives it as children.
      const { buttonLabel, ...button } = withoutType(option)
      return (
        <Button size="xs" variant="secondary" {...button}>
          {buttonLabel}
        </Button>
      )
    }
    case 'spinner':
      return <Loader color="brand" sx={{ marginRight: 15 }} />
    default:
      return null
  }
}
