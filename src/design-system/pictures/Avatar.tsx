/*
 * Draws one avatar as a framed box with a single picture inside. `Avatar` picks the picture: the
 * character comes first, then the emoji, then `image`, then `imageURL`, and with none of them the
 * plain ground shows. `BaseAvatar` draws what these have in common, namely the size, the rounded
 * ground, the white ring and the badge. The measures come from `shapes` and `sizes.avatar`, both
 * read by the same size name.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Image, type ImageProps } from '@/platform/Image'
import { Box, type BoxProps } from '../box/Box'
import { tumbitColors, type TumbitColor } from '../tokens/colors'
import type { Color } from '../tokens/resolveColor'
import { sizes } from '../tokens/sizes'
import type { Expression, PlimsyVisual } from './character'
import { Emoji } from './Emoji'
import { lookUp } from './lookUp'
import { Plimsy } from './Plimsy'

/**
 * Pixels for each size: the corner radius, the badge without its added ring width, and the emoji's
 * edge. The keys also make up `AvatarSize`, so a new size needs an entry in `sizes.avatar` too.
 */
const shapes = {
  size20: { radius: 8, badge: 6, emoji: 16 },
  size24: { radius: 8, badge: 8, emoji: 20 },
  size32: { radius: 12, badge: 8, emoji: 24 },
  size40: { radius: 16, badge: 10, emoji: 32 },
  size48: { radius: 20, badge: 12, emoji: 36 },
  size60: { radius: 24, badge: 14, emoji: 40 },
  size84: { radius: 32, badge: 18, emoji: 60 },
}
export type AvatarSize = keyof typeof shapes

/**
 * `AvatarGroup` shifts its front avatar by -2 to push this ring outside the group, so the two
 * numbers have to change together.
 */
const RING = 2

interface FrameProps extends Pick<BoxProps, 'sx' | 'style' | 'testID' | 'aria-label'> {
  size?: AvatarSize
  backgroundColor?: Color
  withBorder?: boolean
  withBadge?: boolean
}

export interface AvatarProps extends FrameProps {
  imageURL?: string | null
  image?: ImageProps['source']
  emoji?: string | null
  tumbit?: Expression
  /** The character's colour. */
  color?: TumbitColor
  /** The character's shape. */
  body?: PlimsyVisual
}

/**
 * The ring is added around the picture and takes nothing from it. With `withBorder`, size40 gets 4
 * more pixels in width and height, a padding of 2 and an outer radius of 16 + 2 = 18, which keeps
 * the two curves parallel. The caller's `sx` is spread last and can override these.
 */
function BaseAvatar(props: FrameProps & { size: AvatarSize; children: ReactNode }) {
  const { size, backgroundColor = 'grey50', withBorder, withBadge, children, sx, ...box } = props
  const side = sizes.avatar[size]
  const { radius, badge } = shapes[size]
  const ring = withBorder ? RING : 0
  return (
    <Box
      {...(box['aria-label'] ? { role: 'img', accessible: true } : { 'aria-hidden': true })}
      {...box}
      sx={{
        width: side + 2 * ring,
        height: side + 2 * ring,
        padding: ring,
        borderRadius: radius + ring,
        backgroundColor: withBorder ? 'white' : undefined,
        ...sx,
      }}
    >
      <Box
        sx={{
          width: side,
          height: side,
          borderRadius: radius,
          backgroundColor,
          alignItems: 'center',
          justifyContent: 'center',
          overflow: 'hidden',
        }}
      >
        {children}
      </Box>
      {withBadge && (
        <Box
          style={styles.badge}
          sx={{
            width: badge + RING,
            height: badge + RING,
            backgroundColor: 'negative500',
            borderColor: 'white',
          }}
        />
      )}
    </Box>
  )
}

/** A photo, a picture, an emoji or the character. Screen readers skip it unless it has an `aria-label`. */
export function Avatar({
  size = 'size40',
  imageURL,
  image,
  emoji,
  tumbit,
  color = 'green',
  body,
  ...frame
}: AvatarProps) {
  if (tumbit) {
    // An explicit ground wins, then the character's colour. A colour name missing from the table
    // falls back to green, as the character's own palette does.
    const ground = frame.backgroundColor ?? lookUp(tumbitColors, color) ?? tumbitColors.green
    return (
      <BaseAvatar {...frame} size={size} backgroundColor={ground}>
        <Plimsy
          visual={body}
          expression={tumbit}
          color={color === 'blue' ? 'indigo' : color}
          size={Math.round(sizes.avatar[size] * 0.82)}
        />
      </BaseAvatar>
    )
  }
  // An empty or null URL counts as no photo, so no `Image` is mounted.
  const source = image ?? imageURL
  return (
    <BaseAvatar {...frame} size={size}>
      {emoji ? <Emoji visual={emoji} size={shapes[size].emoji} /> : null}
      {/* The key keeps a recycled row from showing the previous person's photo while its own loads. */}
      {!emoji && source ? (
        <Image
          source={source}
          recyclingKey={imageURL}
          accessibilityLabel=""
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </BaseAvatar>
  )
}

/**
 * The badge sticks out by a pixel. It is a sibling of the inner box, whose hidden overflow would
 * otherwise cut it off.
 */
const styles = StyleSheet.create({
  badge: { position: 'absolute', top: -1, right: -1, borderRadius: 9999, borderWidth: RING },
})
