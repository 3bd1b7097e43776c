import type { ReactNode } from 'react'
import { Box } from '../../box/Box'
import type { IconProps } from '../../icon/Icon'
import { Decor as AppDecor, withoutType } from '../../list/Decor'
import { lookUp } from '../../pictures/lookUp'
import type { ColorName } from '../../tokens/colors'
import { Avatar, type AvatarProps } from './Avatar'
import { Emoji, type EmojiProps } from './Emoji'

const swatches = {
  positive: ['positive100', 'positive500'],
  indigo: ['action50', 'action500'],
  pink: ['pink100', 'pink500'],
  warning: ['warning100', 'warning500'],
  grey: ['grey100', 'grey500'],
  teal: ['teal100', 'teal500'],
  yellow: ['yellow100', 'yellow500'],
  blue: ['blue50', 'blue500'],
  negative: ['negative100', 'negative500'],
} satisfies Record<string, [light: ColorName, strong: ColorName]>
export type SwatchColor = keyof typeof swatches
export const swatchColors = Object.keys(swatches) as SwatchColor[]

export type DecorProps =
  | ({ type: 'emoji' | 'emojicon' } & Pick<EmojiProps, 'visual' | 'size'>)
  | ({ type: 'icon' } & IconProps)
  | { type: 'breakdown_color'; color: SwatchColor }
  | { type: 'thumbnail'; imageURL: string | null | undefined }
  | ({ type: 'avatar' } & AvatarProps)
  | { type: 'custom'; component: ReactNode }

export const DecorThumbnail = ({ imageURL }: { imageURL: string | null | undefined }) => (
  <AppDecor type="thumbnail" imageURL={imageURL} />
)

function Swatch({ color }: { color: SwatchColor }) {
  const [light, strong] = lookUp(swatches, color) ?? []
  return (
    <Box sx={{ width: 36, height: 36, borderRadius: 9, backgroundColor: light }}>
      <Box sx={{ width: 18, height: 18, margin: 9, borderRadius: 6, backgroundColor: strong }} />
    </Box>
  )
}

/** The picture at the start of a row. */
export function Decor(decor: DecorProps) {
  switch (decor.type) {
    case 'emoji':
    case 'emojicon':
      return <Emoji visual={decor.visual} size={decor.size} />
    case 'breakdown_color':
      return <Swatch color={decor.color} />
    case 'avatar':
      return <Avatar {...withoutType(decor)} />
    default:
      return <AppDecor {...decor} />
  }
}
