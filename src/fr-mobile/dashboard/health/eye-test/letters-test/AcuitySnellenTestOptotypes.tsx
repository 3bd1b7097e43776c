import { useEffect, useState } from 'react'
import { HStack } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { Image, prefetchPicture } from '@/platform/Image'
import { useFrConfig } from '../../../../config'
import { useT } from '../../../../typed'
import { convertImageSizeFromCmToPixel } from '../camera-distance/physicalSize'

/** The frame is the same for every size, as the picture holds the letter's. */
export const ACUITY_SNELLEN_OPTOTYPE_IMAGE_SIZE = convertImageSizeFromCmToPixel(1, 1.5)

export const getSnellenOptotypeUrl = (host: string, letter: string, size: number) =>
  `${host}/fr-web/eyecare/acuity/letters/${encodeURIComponent(letter)}${size}.png`

/** Until then the member looks at an empty page, and a dead line may never say so. */
const LATEST_ROW_MS = 15_000

interface Props {
  letters: string
  size: number
  onShown(): void
  /** A letter is missing, so nobody can be judged by this row. */
  onFailed(): void
}

/** Shows all letters of a row at once, or none. */
export function AcuitySnellenTestOptotypes({ letters, size, onShown, onFailed }: Props) {
  const t = useT()
  const { ASSET_HOST } = useFrConfig()
  const [shown, setShown] = useState<string>()
  const latest = useLatest({ onShown, onFailed })
  const row = `${letters}${size}`

  useEffect(() => {
    let isNeeded = true
    const timer = setTimeout(() => latest.current.onFailed(), LATEST_ROW_MS)
    const addresses = [...letters].map((letter) => getSnellenOptotypeUrl(ASSET_HOST, letter, size))
    void Promise.all(addresses.map((address) => prefetchPicture(address).catch(() => false))).then(
      (loaded) => {
        if (!isNeeded) return
        clearTimeout(timer)
        if (!loaded.every(Boolean)) return latest.current.onFailed()
        setShown(row)
        latest.current.onShown()
      },
    )
    return () => {
      isNeeded = false
      clearTimeout(timer)
    }
  }, [letters, size, row, ASSET_HOST, latest])

  if (shown !== row) return null
  return (
    // Its name doesn't give the answer away.
    <HStack role="img" accessible aria-label={t('eyecare:testFlow.letters')}>
      {[...letters].map((letter, index) => (
        <Image
          key={index}
          source={getSnellenOptotypeUrl(ASSET_HOST, letter, size)}
          contentFit="contain"
          style={ACUITY_SNELLEN_OPTOTYPE_IMAGE_SIZE}
          onError={onFailed}
        />
      ))}
    </HStack>
  )
}
