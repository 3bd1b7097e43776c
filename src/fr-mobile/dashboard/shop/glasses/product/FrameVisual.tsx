import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { Box } from '@/design-system'
import { Image } from '@/platform/Image'
import { findFrameImage } from '../../../../shopping/glasses/frameImages'
import { getFrameImageURI } from '../frame/EyewearFrameThumbnail'
import type { EyewearFrameVisual } from './visuals'

const ZOOMED_VISUAL_FACTOR = 1.5
/** The frame’s front edge lies on the left. */
const zoomed = {
  width: `${ZOOMED_VISUAL_FACTOR * 100}%`,
  height: `${ZOOMED_VISUAL_FACTOR * 100}%`,
  top: `${(1 - ZOOMED_VISUAL_FACTOR) * 50}%`,
} as const
const whole = { flex: 1 } as const

/** Fills its box. */
export function FrameVisual({ frame, visual }: { frame: EyewearFrame; visual: EyewearFrameVisual }) {
  if (visual.type === 'vto_photo')
    return <Image source={visual.photo.dataUrl} contentFit="cover" style={whole} />

  const isZoomed = visual.type === 'zoomed'
  const image = isZoomed ? findFrameImage(frame, { type: 'side' }) : frame.images[visual.imageIndex]
  return (
    <Box style={{ flex: 1, overflow: 'hidden', backgroundColor: image?.backgroundColor ?? undefined }}>
      <Image
        source={getFrameImageURI(image, 'large')}
        contentFit={image?.isPhotoshoot ? 'cover' : 'contain'}
        style={isZoomed ? zoomed : whole}
      />
    </Box>
  )
}
