import { useEffect, useState } from 'react'
import { Image as NativeImage } from 'react-native'
import type { EyewearCampaign } from '@/api-sdk/fr/glasses'
import { resolveColor } from '@/design-system/tokens/resolveColor'
import { Image } from '@/platform/Image'
import { EyewearBanner } from './EyewearBanner'

interface Props {
  campaign: EyewearCampaign | undefined
  context: 'catalog' | 'product'
}

/** What a campaign says in one place. Nothing where it has nothing to say. */
export function EyewearCampaignBanner({ campaign, context }: Props) {
  const { backgroundColor, visualUri, title, text } = campaign?.details[context] ?? {}
  const ratio = useAspectRatio(visualUri)
  const isMeasured = !visualUri || ratio !== undefined
  if (!isMeasured || !(ratio || title || text)) return null
  return (
    <EyewearBanner
      backgroundColor={resolveColor(backgroundColor)}
      title={title}
      text={text}
      visual={
        ratio ? (
          <Image source={visualUri} contentFit="contain" style={{ width: '100%', aspectRatio: ratio }} />
        ) : undefined
      }
    />
  )
}

/** Width by height. Nothing until it is known, and 0 for a picture that can’t be loaded. */
function useAspectRatio(uri: string | null | undefined) {
  const [measured, setMeasured] = useState<{ uri: string; ratio: number }>()
  useEffect(() => {
    if (!uri) return undefined
    let isWanted = true
    const keep = (ratio: number) => isWanted && setMeasured({ uri, ratio })
    NativeImage.getSize(
      uri,
      (width, height) => keep(width / height || 0),
      () => keep(0),
    )
    return () => {
      isWanted = false
    }
  }, [uri])
  return measured?.uri === uri ? measured?.ratio : undefined
}
