import { useState } from 'react'
import { Image } from '@/platform/Image'
import { Video } from '@/platform/video'
import type { Asset } from '../content'
import { fileAddress } from '../helpSpace'

const ratioOf = ({ width, height }: { width?: number; height?: number } = {}) =>
  width && height ? width / height : undefined

/** A picture or a video, as wide as the text. Any other file shows nothing. */
export function RichTextMedia({ file, title, description }: NonNullable<Asset['fields']>) {
  const [measured, setMeasured] = useState<number>()
  const uri = fileAddress(file)
  if (!file || !uri) return null

  const type = file.contentType ?? 'image/'
  const label = description || title
  if (type.includes('video/')) return <Video uri={uri} label={label} style={{ width: '100%', height: 300 }} />
  if (!type.includes('image/')) return null
  // With the size that the service gives, the text below doesn't jump when the picture arrives.
  const aspectRatio = measured ?? ratioOf(file.details?.image) ?? 16 / 9
  return (
    <Image
      source={uri}
      accessibilityLabel={label ?? ''}
      contentFit="contain"
      onLoad={({ source }) => setMeasured(ratioOf(source))}
      style={{ width: '100%', aspectRatio }}
    />
  )
}
