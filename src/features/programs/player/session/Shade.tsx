import { Box, colors, gradientStyle, withAlpha } from '@/design-system'

const toDark = gradientStyle(
  `linear-gradient(${withAlpha(colors.grey900, 0)}, ${withAlpha(colors.grey900, 0.8)})`,
)

/** Darkens the foot of its parent, so that white words can be read there. */
export const Shade = ({ height }: { height: number | '100%' }) => (
  <Box
    aria-hidden
    style={{
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      height,
      pointerEvents: 'none',
      ...toDark,
    }}
  />
)
