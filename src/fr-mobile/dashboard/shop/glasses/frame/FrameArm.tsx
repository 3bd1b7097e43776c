import { colors } from '@/design-system'
import { Path, Rect } from '@/platform/Svg'

export const FRAME_PICTURE = { viewBox: '0 0 320 160', aspectRatio: 2 } as const

/** A frame from the side: the edge of its front, and the arm that ends behind the ear. */
export function FrameArm() {
  return (
    <>
      <Rect
        x="20"
        y="36"
        width="24"
        height="92"
        rx="12"
        fill={colors.white}
        stroke={colors.action700}
        strokeWidth="8"
      />
      <Path
        d="M46 56H204Q256 56 274 126"
        fill="none"
        stroke={colors.action700}
        strokeWidth="26"
        strokeLinecap="round"
      />
    </>
  )
}
