import { PixelRatio, type StyleProp, type ViewStyle } from 'react-native'
import { Image, prefetchPicture } from '@/platform/Image'
import type { ContentImage } from '@/api-sdk/content/values'

interface Size {
  width: number
  height?: number
}

/** The address of the picture at a size in pixels. Without a height, it follows the picture's own shape. */
export function formatDatoImageUrl({ url }: Pick<ContentImage, 'url'>, { width, height }: Size) {
  const sized = new URL(url)
  sized.searchParams.set('w', String(Math.round(width)))
  if (height !== undefined) {
    sized.searchParams.set('h', String(Math.round(height)))
    sized.searchParams.set('fit', 'crop')
  }
  return sized.href
}

const sizedUrl = (image: ContentImage, width: number, height?: number) => {
  const ratio = PixelRatio.get()
  return formatDatoImageUrl(image, { width: width * ratio, height: height && height * ratio })
}

/** Loads an uncut picture before it is drawn at this width. A failure only means that it comes later. */
export const preloadDatoImage = (image: ContentImage, width: number) =>
  void prefetchPicture(sizedUrl(image, width)).catch(() => {})

export interface DatoImageProps {
  image: ContentImage
  width?: number | '100%'
  height?: number
  /** The measured width of what a width of "100%" fills. */
  containerWidth?: number
  contentFit?: 'cover' | 'contain' | 'fill'
  /** With a width alone, the height follows the picture. */
  preserveAspectRatio?: boolean
  showBlurHash?: boolean
  blurRadius?: number
  style?: StyleProp<ViewStyle>
  onError?(): void
}

/** A picture of the editors'. It only decorates: screen readers pass it by. */
export function DatoImage({
  image,
  width,
  height,
  containerWidth,
  contentFit = 'cover',
  preserveAspectRatio = height === undefined,
  showBlurHash = true,
  blurRadius,
  style,
  onError,
}: DatoImageProps) {
  const drawnWidth = typeof width === 'number' ? width : containerWidth
  const cutHeight = contentFit === 'cover' ? height : undefined
  const source = drawnWidth ? sizedUrl(image, drawnWidth, cutHeight) : image.url
  const shape = preserveAspectRatio ? { aspectRatio: image.width / image.height } : undefined
  return (
    <Image
      source={source}
      contentFit={contentFit}
      blurhash={showBlurHash ? image.blurhash : undefined}
      blurRadius={blurRadius}
      recyclingKey={image.md5}
      onError={onError}
      style={[{ width, height }, shape, style] as object}
    />
  )
}
