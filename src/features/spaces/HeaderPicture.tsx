import { useWindowDimensions } from 'react-native'
import type { ContentImage } from '@/api-sdk/content/values'
import { Box, colors, gradientStyle, withAlpha } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'

const HEIGHT = 200
// Pale enough for the words above it, and without a lower edge.
const veil = gradientStyle(`linear-gradient(${withAlpha(colors.white, 0.35)}, ${colors.white})`)

/** Lies behind the bar and the top of the page, and lets every touch through. */
export function HeaderPicture({ image }: { image: ContentImage }) {
  const { width } = useWindowDimensions()
  return (
    <Box aria-hidden sx={{ position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' }}>
      <DatoImage image={image} width="100%" containerWidth={width} height={HEIGHT} showBlurHash={false} />
      <Box sx={{ position: 'absolute', inset: 0 }} style={veil} />
    </Box>
  )
}
