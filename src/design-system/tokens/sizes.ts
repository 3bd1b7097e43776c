/** Everything stands on this grid. */
export const baseNumber = 4
export const screenHorizontalPadding = 4 * baseNumber
/** The least width and height of anything that is pressed. */
export const minimumTouchSize = 44

const step = (fontSize: number, lineHeight: number) => ({ fontSize, lineHeight })

const typeScale = {
  size12: step(12, 16),
  size14: step(14, 20),
  size16: step(16, 24),
  size18: step(18, 28),
  size24: step(24, 32),
  size32: step(32, 40),
  size40: step(40, 48),
  size56: step(56, 64),
  size80: step(80, 88),
}
export type TextSize = keyof typeof typeScale

export const HEADING_SIZES = {
  xs: typeScale.size16,
  sm: typeScale.size18,
  md: typeScale.size24,
  lg: typeScale.size32,
  xl: typeScale.size40,
  xxl: typeScale.size56,
}
export type HeadingSize = keyof typeof HEADING_SIZES

const EDGES = [12, 14, 16, 18, 20, 24, 28, 32, 40, 48, 56, 60, 64, 72, 80, 84, 98] as const
/** The edge length of an icon, a loader, an emoji or an avatar. */
export type PictureSize = `size${(typeof EDGES)[number]}`
const edges = Object.fromEntries(EDGES.map((edge) => [`size${edge}`, edge])) as Record<PictureSize, number>

export const sizes = {
  borderRadius: {
    size4: { borderRadius: 4 },
    size8: { borderRadius: 8 },
    size12: { borderRadius: 12 },
    size16: { borderRadius: 16 },
    size20: { borderRadius: 20 },
    size24: { borderRadius: 24 },
    size48: { borderRadius: 48 },
    sizeInfinite: { borderRadius: 9999 },
    topSize24: { borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  },
  mobileText: typeScale,
  mobileParagraph: typeScale,
  mobileTitle: HEADING_SIZES,
  icon: edges,
  loader: edges,
  avatar: edges,
  avatarGroup: edges,
}
export type RadiusSize = keyof typeof sizes.borderRadius

export const breakpoints = { xs: 0, sm: 576, md: 768, lg: 992 }

/** The window widths from which the media names hold, rising. */
export const mediaWidths = {
  $sm: breakpoints.sm,
  $md: breakpoints.md,
  $lg: breakpoints.lg,
  $xl: 1200,
  $xxl: 1400,
}
export type MediaName = keyof typeof mediaWidths
