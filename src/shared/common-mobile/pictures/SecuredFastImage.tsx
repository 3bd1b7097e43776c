import { useMemo } from 'react'
import { useRawApi } from '@/api-sdk/core'
import { onSignOut } from '@/foundation/signOut'
import { forgetPictures, Image, type ImageProps } from '@/platform/Image'

onSignOut(forgetPictures)

interface Props extends Pick<ImageProps, 'style'> {
  uri: string
  resizeMode?: ImageProps['contentFit']
  /** For screen readers. Without it the picture is decoration. */
  label?: string
  /** With the picture's own size. */
  onLoad?(width: number, height: number): void
  onError?(): void
}

/** A picture that only its member may see. The token goes to our own server alone, and nothing is kept on the disk. */
export function SecuredFastImage({ uri, resizeMode, label = '', style, onLoad, onError }: Props) {
  const { apiHost, authHelpers } = useRawApi()
  // Read at each drawing, so that it follows a renewed token.
  const { Authorization } = uri.startsWith(`${apiHost}/`) ? authHelpers.getAuthorizationHeader('bearer') : {}
  // A browser fetches the picture again for every new record.
  const source = useMemo(
    () => ({ uri, ...(Authorization && { headers: { Authorization } }) }),
    [uri, Authorization],
  )
  return (
    <Image
      source={source}
      recyclingKey={uri}
      cachePolicy="memory"
      contentFit={resizeMode}
      accessibilityLabel={label}
      style={style}
      onLoad={({ source: { width, height } }) => onLoad?.(width, height)}
      onError={() => onError?.()}
    />
  )
}
