import { useState } from 'react'
import { Image } from '@/platform/Image'

/** The address without its query, and the size that the query names. */
export function readPictureAddress(src: string) {
  try {
    const { protocol, host, pathname, searchParams } = new URL(src)
    const [width, height] = ['width', 'height'].map((side) => parseInt(searchParams.get(side) ?? '', 10))
    return { uri: `${protocol}//${host}${pathname}`, size: width && height ? { width, height } : undefined }
  } catch {
    return { uri: src }
  }
}

/** A picture in a Markdown text: centred, at the size in its address or else at its own. */
export function RichTextImage({ src, alt = '' }: { src: string; alt?: string }) {
  const [measured, setMeasured] = useState({ width: 100, height: 100 })
  const { uri, size = measured } = readPictureAddress(src)
  return (
    <Image
      source={uri}
      accessibilityLabel={alt}
      contentFit="contain"
      onLoad={({ source }) => source.width && source.height && setMeasured(source)}
      style={{
        width: size.width,
        maxWidth: '100%',
        aspectRatio: size.width / size.height,
        alignSelf: 'center',
      }}
    />
  )
}
