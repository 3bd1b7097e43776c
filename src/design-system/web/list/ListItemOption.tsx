/*
 * Picks the component for the end of a list row by the option's type and hands it the remaining
 * props. ListItem uses it for its option and for its caret.
 */
import type { ReactNode } from 'react'
import { Icon, type IconProps } from '../../icon/Icon'
import { withoutType } from '../../list/Decor'
import { Loader } from '../../loader/Loader'
import { Text, type TextProps } from '../../typography/Text'
import { IconButton, type IconButtonProps } from '../buttons/IconButton'
import { Tag, type TagProps } from '../labels/Tag'

/**
 * The type decides which other props are allowed. A new kind that can be pressed also has to be
 * recognised by isControl in ListItem, or it would end up inside the row's button.
 */
export type ListItemOptionProps =
  | ({ type: 'colored_tag' } & TagProps)
  | ({ type: 'caret' } & Omit<IconProps, 'visual'>)
  | ({ type: 'icon_button' } & IconButtonProps)
  | ({ type: 'text'; text: ReactNode } & Omit<TextProps, 'children'>)
  | { type: 'spinner' }
  | ({ type: 'icon' } & IconProps)
  | { type: 'invisible_slot'; component: ReactNode }

/** The one thing at the end of a row. */
export function ListItemOption(option: ListItemOptionProps) {
  switch (option.type) {
    case 'colored_tag':
      return <Tag {...withoutType(option)} />
    case 'caret':
      // The colour and size come before the spread and can be replaced; visual comes after it and
      // can't.
      return <Icon variant="grey400" size="size16" {...withoutType(option)} visual="ArrowRightAlt" />
    case 'icon_button':
      return <IconButton {...withoutType(option)} />
    case 'text': {
      const { text, ...rest } = withoutType(option)
      return <Text {...rest}>{text}</Text>
    }
    case 'spinner':
      return <Loader size="md" sx={{ marginRight: 15 }} />
    case 'icon':
      return <Icon {...withoutType(option)} />
    case 'invisible_slot':
      // Returned as it is, without any wrapper or style.
      return option.component
    default:
      return null
  }
}
