import { Image as Kit, type ImageProps as KitProps } from 'expo-image'
import type { Size } from './pictureSize'

type Kept =
  'style' | 'contentFit' | 'cachePolicy' | 'recyclingKey' | 'allowDownscaling' | 'accessibilityLabel'

/** What a browser’s own pictures can do too. */
export interface ImageProps extends Pick<KitProps, Kept> {
  /** An address, one with the headers that it asks for, or a file of the bundle. */
  source: string | number | { uri: string; headers?: Record<string, string> } | null | undefined
  /** Stands in while the picture loads: a few characters that describe it blurred. */
  blurhash?: string
  /** In points. */
  blurRadius?: number
  onLoad?(event: { source: Size }): void
  onError?(): void
}

export const Image = ({ blurhash, ...props }: ImageProps) => (
  <Kit
    {...props}
    placeholder={blurhash ? { blurhash } : undefined}
    placeholderContentFit={props.contentFit}
  />
)

/** Loads a picture before it is shown. False when that failed. */
export const prefetchPicture = (url: string) => Kit.prefetch([url])
