import { useEffect, useMemo, useState } from 'react'
import { useRawApi } from '@/api-sdk/core'
import { Image, type ImageProps } from '@/platform/Image'
import { useLatest } from '@/foundation/hooks'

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
  const api = useRawApi()
  const fail = useLatest(onError)
  const isOurs = uri.startsWith(`${api.apiHost}/`)
  // After an hour away the token has expired, and a saved answer may show its pictures before any request renews it.
  // One that is there already stays.
  const [asked, setAsked] = useState<string>()
  const isWaiting = isOurs && asked !== uri && api.mustRenew()
  if (!isWaiting && asked !== uri) setAsked(uri)
  useEffect(() => {
    if (isWaiting)
      api.renewSession().then(
        () => setAsked(uri),
        () => fail.current?.(),
      )
  }, [api, isWaiting, uri, fail])

  // Read at each drawing, so that it follows a renewed token.
  const { Authorization } = isOurs ? api.authHelpers.getAuthorizationHeader('bearer') : {}
  // A browser fetches the picture again for every new record.
  const source = useMemo(
    () => (isWaiting ? null : { uri, ...(Authorization && { headers: { Authorization } }) }),
    [isWaiting, uri, Authorization],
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
