import type { DimensionValue } from 'react-native'
import type { EyewearFrame, EyewearFrameImage } from '@/api-sdk/fr/glasses'
import { Box, Text } from '@/design-system'
import { Image, type ImageProps } from '@/platform/Image'
import { findFrameImage } from '../../../../shopping/glasses/frameImages'
import { useT } from '../../../../typed'

export const THUMBNAIL_RATIO = 7 / 6

const uris = { small: 'smallUri', medium: 'mediumUri', large: 'largeUri' } as const
export type PictureSize = keyof typeof uris

export const getFrameImageURI = (image: EyewearFrameImage | undefined, size: PictureSize) =>
  image?.[uris[size]] || undefined

interface Props {
  frame: EyewearFrame
  /** The view. */
  type?: string
  size?: PictureSize
  width?: DimensionValue
  height?: DimensionValue
  resizeMode?: ImageProps['contentFit']
  clipOn?: boolean
  noBorderRadius?: boolean
  onImageLoaded?(): void
}

/** A frame's picture, and whether it is out of stock. Its name stands beside it. */
export function EyewearFrameThumbnail(props: Props) {
  const { frame, type = 'front', size = 'medium', width, height, clipOn, ...look } = props
  const t = useT()
  const image = findFrameImage(frame, { type, clipOn })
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
        // A recycled row would show the former frame until this one has loaded.
        recyclingKey={uri}
        accessibilityLabel=""
        contentFit={look.resizeMode ?? (image?.isPhotoshoot ? 'cover' : 'contain')}
        onLoad={look.onImageLoaded}
        style={{ width: '100%', height: '100%' }}
      />
      {frame.status === 'out_of_stock' && (
        <Box sx={{ position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }}>
          <Box sx={{ backgroundColor: 'whiteAlpha900', borderRadius: '$px8', paddingHorizontal: '$px8' }}>
            <Text size="size12">{t('eyewear:catalogFrame.outOfStock')}</Text>
          </Box>
        </Box>
      )}
    </Box>
  )
}
