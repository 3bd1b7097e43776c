/*
 * Draws one row of a list: a picture, then title, subtitle and errors, then an option or custom
 * children with a caret at the end. The main decision is where the press goes. If the end may hold
 * a control of its own, only the first part of the row becomes the button; otherwise the whole row
 * does. Hovering is tracked on the outer Box in both cases and recolours the title and the caret.
 */
import { useState, type ReactNode } from 'react'
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native'
import { Box } from '../../box/Box'
import type { Sx } from '../../box/sx'
import type { Color } from '../../tokens/resolveColor'
import { BaseText } from '../../typography/BaseText'
import { Decor, type DecorProps } from '../pictures/Decor'
import { ListItemOption, type ListItemOptionProps } from './ListItemOption'

/**
 * The disabled look needs no caret colour, because a disabled row never draws its caret.
 */
const looks = {
  default: { title: 'grey900', subtitle: 'grey700', caret: 'grey400' },
  action: { title: 'action', subtitle: 'grey700', caret: 'action' },
  disabled: { title: 'grey600', subtitle: 'grey600', caret: undefined },
} satisfies Record<string, { title: Color; subtitle: Color; caret?: Color }>

export interface ListItemProps {
  title?: ReactNode
  subtitle?: ReactNode
  variant?: keyof typeof looks
  /** What is wrong with this entry, one message each. */
  errors?: string[]
  decorProps?: DecorProps
  optionProps?: ListItemOptionProps
  hideCaret?: boolean
  onClick?: (event: GestureResponderEvent) => void
  style?: StyleProp<ViewStyle>
  /** At the end of the row, in place of the option. */
  children?: ReactNode
}

/** Controls don't nest: one at the end of a row stands beside the row's button, and all else within it. */
const isControl = (option: ListItemOptionProps) =>
  option.type === 'icon_button' ||
  option.type === 'invisible_slot' ||
  ['onPress', 'onClick', 'onClose'].some((handler) => handler in option)

const line: Sx = { flexDirection: 'row', alignItems: 'center' }
// Where large letters leave the words less room than this, the end of the row goes below them.
const main: Sx = { ...line, flexGrow: 1, flexShrink: 1, flexBasis: 160, gap: '$px8' }

/** A row. With `onClick` it is a button. */
export function ListItem({
  title,
  subtitle,
  variant = 'default',
  errors,
  decorProps,
  optionProps,
  hideCaret,
  onClick,
  style,
  children,
}: ListItemProps) {
  const [isHovered, setHovered] = useState(false)
  // An unset variant has become 'default' by now, so the lookup finds an entry.
  const look = looks[variant]
  const isLit = onClick && isHovered
  // Undefined for a disabled row even when onClick is given. The caret and both press targets
  // below depend on this value, not on onClick.
  const press = variant === 'disabled' ? undefined : onClick

  // Any falsy child, such as false, null or an empty string, lets the option through. A ?? here
  // would let false win and leave the end empty.
  const option = children || (optionProps && <ListItemOption {...optionProps} />)
  // Custom children may hold a control, so they always count as one. For options isControl looks
  // at whether a handler's key is present, so an onClose that is passed as undefined still puts
  // the option beside the button.
  const isBeside = Boolean(children) || (optionProps && isControl(optionProps))
  // Shown only where a press does something, and in addition to an option, not in place of it.
  const caret = press && !hideCaret && <ListItemOption type="caret" variant={isLit ? 'action' : look.caret} />
  const end = (option || caret) && (
    <Box sx={{ ...line, flexShrink: 1, gap: '$px4', marginLeft: 'auto', paddingLeft: '$px12' }}>
      {option}
      {caret}
    </Box>
  )
  // Each error message is its own React key, so the messages of one row have to differ from each
  // other.
  const start = (
    <>
      {decorProps && (
        <Box sx={{ ...line, justifyContent: 'center', flexShrink: 0, width: 40, height: 40 }}>
          <Decor {...decorProps} />
        </Box>
      )}
      <Box sx={{ flexGrow: 1, flexShrink: 1, flexBasis: 0 }}>
        {title ? (
          <BaseText size="size14" weight="medium" color={isLit ? 'action' : look.title}>
            {title}
          </BaseText>
        ) : null}
        {subtitle ? (
          <BaseText size="size14" color={look.subtitle}>
            {subtitle}
          </BaseText>
        ) : null}
        {errors?.map((error) => (
          <Box
            key={error}
            sx={{
              marginTop: '$px8',
              paddingHorizontal: '$px20',
              paddingVertical: '$px4',
              borderRadius: '$px16',
              backgroundColor: 'negative100',
            }}
          >
            <BaseText size="size14" color="negative700">
              {error}
            </BaseText>
          </Box>
        ))}
      </Box>
    </>
  )
  // At most one of the two Boxes gets the press. With a text option it is the outer one; with an
  // icon button it is the inner one, so that the two buttons are siblings.
  return (
    <Box
      onPress={isBeside ? undefined : press}
      onHoverIn={() => setHovered(true)}
      onHoverOut={() => setHovered(false)}
      sx={{ ...line, flexWrap: 'wrap', paddingVertical: '$px8' }}
      style={style}
    >
      <Box onPress={isBeside ? press : undefined} sx={main}>
        {start}
      </Box>
      {end}
    </Box>
  )
}
