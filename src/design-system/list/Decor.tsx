/*
 * Turns a description of a picture, told apart by its type, into the component that draws it.
 * Decor picks the component and hands it the remaining fields, while DisabledDecor wraps the same
 * choice in a muted look. The size set here is shared with the rows, cards and placeholders that
 * reserve room for the picture.
 */
import type { ReactNode } from 'react'
import { Image, type ImageProps } from '@/platform/Image'
import { Box } from '../box/Box'
import { Icon, type IconProps } from '../icon/Icon'
import { Avatar, type AvatarProps } from '../pictures/Avatar'
import { Emoji, type EmojiProps } from '../pictures/Emoji'
import { lookUp } from '../pictures/lookUp'
import { Plimsy, type PlimsyProps } from '../pictures/Plimsy'
import type { Color } from '../tokens/resolveColor'

/**
 * Changing this also moves the picture column of ListItem, the slot in SelectOptionItem and the
 * block in ListItemPlaceholder.
 */
export const DECOR_SIZE = 40

const chips = {
  positive: { light: 'positive100', strong: 'positive500' },
  action: { light: 'action50', strong: 'action500' },
  pink: { light: 'pink100', strong: 'pink500' },
} as const

export type DecorProps =
  | ({ type: 'emoji' | 'emojicon' } & EmojiProps)
  | ({ type: 'icon' } & IconProps)
  | { type: 'breakdown_color'; color: keyof typeof chips }
  | { type: 'thumbnail'; imageURL: string | null | undefined; style?: ImageProps['style'] }
  | ({ type: 'avatar' } & AvatarProps)
  | ({ type: 'plimsy' } & PlimsyProps)
  | { type: 'custom'; component: ReactNode }

/**
 * Strips the tag that picks the component, so that it is not passed on as a prop. Call it inside a
 * narrowed case, where the rest fits one component.
 */
export function withoutType<Slot extends { type: string }>({ type: _type, ...props }: Slot) {
  return props
}

/** The picture at the start of a row. */
export function Decor(decor: DecorProps) {
  switch (decor.type) {
    case 'emoji':
      return <Emoji size="size32" {...withoutType(decor)} />
    case 'emojicon':
      // The visual comes after the spread because an empty one in decor would otherwise win: ''
      // becomes '❓'. The size and fallback come before it, so decor can replace them.
      return <Emoji size="size24" fallback="❓" {...withoutType(decor)} visual={decor.visual || '❓'} />
    case 'icon':
      return <Icon {...withoutType(decor)} />
    case 'breakdown_color':
      // If the lookup gives undefined, the spread adds nothing and Chip draws its shapes without
      // colours.
      return <Chip {...lookUp(chips, decor.color)} />
    case 'thumbnail':
      return (
        <Image
          source={decor.imageURL}
          recyclingKey={decor.imageURL}
          accessibilityLabel=""
          style={[thumbnail, decor.style]}
        />
      )
    case 'avatar':
      return <Avatar {...withoutType(decor)} />
    case 'plimsy':
      return <Plimsy size={DECOR_SIZE} {...withoutType(decor)} />
    case 'custom':
      return decor.component
    // The types rule this out, but data with an unknown type draws nothing instead of throwing.
    default:
      return null
  }
}

/** The decor of a disabled row: an icon turns grey, anything else fades. */
export function DisabledDecor(decor: DecorProps) {
  // The grey stands after the spread, so it replaces a color that the icon brought along.
  if (decor.type === 'icon') return <Decor {...decor} color="grey400" />
  return (
    <Box sx={{ opacity: 0.6 }}>
      <Decor {...decor} />
    </Box>
  )
}

const square = { width: DECOR_SIZE, height: DECOR_SIZE }
const thumbnail = { ...square, borderRadius: 8 }

function Chip({ light, strong }: { light?: Color; strong?: Color }) {
  return (
    <Box
      sx={{
        ...square,
        borderRadius: 9,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: light,
      }}
    >
      <Box sx={{ width: 16, height: 16, borderRadius: 8, backgroundColor: strong }} />
    </Box>
  )
}
