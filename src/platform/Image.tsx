import { Image as Kit, type ImageProps as KitProps } from 'expo-image'
import type { Size } from './pictureSize'

type Kept =
  'style' | 'contentFit' | 'cachePolicy' | 'recyclingKey' | 'allowDownscaling' | 'accessibilityLabel'

/** What a browser’s own pictures can do too. */
export interface ImageProps extends Pick<KitProps, Kept> {
  /** An address, one with the headers that it asks for, or a file of the bundle. */
  source: string | number | { uri: string; headers?: Record<string, string> } | null | undefined
  onLoad?(event: { source: Size }): void
  onError?(): void
}

export const Image = (props: ImageProps) => <Kit {...props} />

export const forgetPictures = async () => void (await Kit.clearMemoryCache())
