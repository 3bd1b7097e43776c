import { Children, cloneElement, isValidElement, type ReactNode } from 'react'
import { Box, type BoxProps } from '../box/Box'
import { sizes } from '../tokens/sizes'
import type { AvatarProps, AvatarSize } from './Avatar'

const smaller: Partial<Record<AvatarSize, AvatarSize>> = {
  size84: 'size60',
  size60: 'size40',
  size48: 'size32',
  size40: 'size24',
  size32: 'size20',
}

export interface AvatarGroupProps extends Pick<BoxProps, 'sx' | 'style' | 'testID'> {
  size?: AvatarSize
  /** The avatar to draw when there is no child. */
  fallback?: ReactNode
  /** The last two avatars count. */
  children?: ReactNode
}

export function AvatarGroup({ size = 'size40', fallback, children, sx, ...box }: AvatarGroupProps) {
  const [last, back] = Children.toArray(children)
    .filter(isValidElement<AvatarProps>)
    .reverse()
  const front = last ?? (isValidElement<AvatarProps>(fallback) ? fallback : undefined)
  const each = back ? (smaller[size] ?? size) : size
  const side = sizes.avatarGroup[size]
  return (
    <Box {...box} sx={{ width: side, height: side, ...sx }}>
      {back && cloneElement(back, { size: each })}
      {front && (
        // The ring stands outside the box, so that the picture itself ends on the group's edge.
        <Box sx={back && { position: 'absolute', right: -2, bottom: -2 }}>
          {cloneElement(front, { size: each, withBorder: back !== undefined })}
        </Box>
      )}
    </Box>
  )
}
