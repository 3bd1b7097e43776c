import { useMemo } from 'react'
import type { DimensionValue } from 'react-native'
import type { EyewearFrame, EyewearFrameImage } from '@/api-sdk/fr/glasses'
import { Box, Text } from '@/design-system'
import { Image, type ImageProps } from '@/platform/Image'
import { findFrameImage } from '../../../../shopping/glasses/frameImages'
import { useT } from '../../../../typed'

const THUMBNAIL_RATIO = 7 / 6

const uris = { small: 'smallUri', medium: 'mediumUri', large: 'largeUri' } as const
export type PictureSize = keyof typeof uris

export const getFrameImageURI = (image: EyewearFrameImage | undefined, size: PictureSize) =>
  image?.[uris[size]] || undefined

interface Props {
  frame: EyewearFrame
  size?: PictureSize
  width?: DimensionValue
  height?: DimensionValue
  resizeMode?: ImageProps['contentFit']
  clipOn?: boolean
  noBorderRadius?: boolean
  onImageLoaded?(): void
}

/** A frame from the front, and whether it is out of stock. Its name stands beside it. */
export function EyewearFrameThumbnail({ frame, size = 'medium', width, height, clipOn, ...look }: Props) {
  const t = useT()
  const image = useMemo(() => findFrameImage(frame, { type: 'front', clipOn }), [frame, clipOn])
  const uri = getFrameImageURI(image, size)
  if (!uri) return null
  return (
    <Box
      style={{
        width: width ?? (height === undefined ? '100%' : undefined),
        height,
        aspectRatio: width !== undefined && height !== undefined ? undefined : THUMBNAIL_RATIO,
        backgroundColor: image?.backgroundColor ?? undefined,
        borderRadius: look.noBorderRadius ? 0 : 12,
        overflow: 'hidden',
      }}
    >
      <Image
        source={uri}
        accessibilityLabel=""
        contentFit={look.resizeMode ?? (image?.isPhotoshoot ? 'cover' : 'contain')}
        onLoad={look.onImageLoaded}
        style={{ width: '100%', height: '100%' }}
      />
      {frame.status === 'out_of_stock' && (
        <Box sx={{ position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }}>
          <Box
            sx={{ backgroundColor: 'white', opacity: 0.8, borderRadius: '$px8', paddingHorizontal: '$px8' }}
          >
            <Text size="size12">{t('eyewear:catalogFrame.outOfStock')}</Text>
          </Box>
        </Box>
      )}
    </Box>
  )
}
