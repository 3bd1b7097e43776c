import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import type { ImageProps } from './Image'

export type { ImageProps }

type Source = Partial<Extract<ImageProps['source'], object>>

/** An `<img>` sends no headers of ours: a picture that needs them is fetched, and shown from memory. */
function useAddress({ uri, headers }: Source, onError?: () => void) {
  const [fetched, setFetched] = useState<{ uri: string; address: string }>()
  const fail = useEffectEvent(() => onError?.())

  useEffect(() => {
    if (!uri || !headers) return undefined
    const leaving = new AbortController()
    const { signal } = leaving
    async function load(from: string) {
      const answer = await fetch(from, { headers, signal })
      if (!answer.ok) throw new Error(`The picture came with status ${answer.status}`)
      const address = URL.createObjectURL(await answer.blob())
      signal.addEventListener('abort', () => URL.revokeObjectURL(address))
      setFetched({ uri: from, address })
    }
    load(uri).catch(() => signal.aborted || fail())
    return () => leaving.abort()
  }, [uri, headers])

  if (!headers) return uri
  return fetched?.uri === uri ? fetched?.address : undefined
}

const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~'

/** Four of a blurhash's characters hold the picture's average colour, which is enough for a moment. */
const averageColor = (blurhash: string) =>
  `#${Array.from(blurhash.slice(2, 6))
    .reduce((sum, digit) => sum * DIGITS.length + DIGITS.indexOf(digit), 0)
    .toString(16)
    .padStart(6, '0')}`

export function Image({
  source,
  blurhash,
  blurRadius,
  accessibilityLabel = '',
  contentFit = 'cover',
  style,
  onLoad,
  onError,
}: ImageProps) {
  const from: Source = (typeof source === 'object' ? source : { uri: source?.toString() }) ?? {}
  const address = useAddress(from, onError)
  // The picture may have transparent parts, and what it stands on shows through them.
  const [loaded, setLoaded] = useState<string>()
  const isWaiting = blurhash && loaded !== from.uri
  return (
    <View
      style={[{ overflow: 'hidden' }, isWaiting ? { backgroundColor: averageColor(blurhash) } : null, style]}
    >
      {address ? (
        <img
          // A new picture never begins as the one before it.
          key={from.uri}
          loading="lazy"
          src={address}
          alt={accessibilityLabel}
          style={{
            position: 'absolute',
            width: '100%',
            height: '100%',
            objectFit: contentFit,
            filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
          }}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) => {
            if (blurhash) setLoaded(from.uri)
            onLoad?.({ source: { width, height } })
          }}
          onError={onError}
        />
      ) : null}
    </View>
  )
}

export const prefetchPicture = (url: string) =>
  new Promise<boolean>((resolve) => {
    const image = new window.Image()
    image.onload = () => resolve(true)
    image.onerror = () => resolve(false)
    image.src = url
  })
