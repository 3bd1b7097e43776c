import type { ComponentProps } from 'react'
import { EyewearFrameThumbnail } from '../frame/EyewearFrameThumbnail'

/** The member has this frame already, so it doesn't say whether more can be ordered. */
export const OrderedFramePicture = ({ frame, ...size }: ComponentProps<typeof EyewearFrameThumbnail>) => (
  <EyewearFrameThumbnail frame={{ ...frame, status: 'available' }} {...size} />
)
