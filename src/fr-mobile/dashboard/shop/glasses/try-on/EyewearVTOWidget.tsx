import { useEffect, useRef, useState } from 'react'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { Box } from '@/design-system'
import { useInterval } from '@/foundation/hooks'
import { links } from '@/platform/links'
import { WebPage } from '@/platform/WebPage'
import { useT } from '../../../../typed'
import { EyewearVTOClipOnAction } from './EyewearVTOClipOnAction'
import { EyewearVTOError } from './EyewearVTOError'
import { EyewearVTOLoader } from './EyewearVTOLoader'
import { handleMessageFromWebview, readPageMessage } from './pageMessages'
import { deducePupillaryDistanceFromGender } from './pupillaryDistance'
import { useVTOLinks } from './useVTOLinks'

interface Props {
  frame: EyewearFrame
  isClipOn: boolean
  onClipOnChange(isClipOn: boolean): void
}

/** The page that films the member and puts the frame on their face. The camera runs for as long as it is mounted. */
export function EyewearVTOWidget(props: Props) {
  const t = useT()
  const { webviewURL, fallbackURL } = useVTOLinks(props.frame)
  const [problem, setProblem] = useState<'denied' | 'failed'>()
  const [hasFailedBefore, setHasFailedBefore] = useState(false)

  if (!problem) {
    return (
      <TryOnPage
        {...props}
        uri={webviewURL}
        onDenied={() => setProblem('denied')}
        onFailure={() => setProblem('failed')}
      />
    )
  }

  const isForBrowser = problem === 'failed' && hasFailedBefore
  function retry() {
    if (isForBrowser) return void links.openInBrowser(fallbackURL)
    if (problem === 'failed') setHasFailedBefore(true)
    setProblem(undefined)
  }
  return (
    <EyewearVTOError
      message={t(`eyewear:vtoWidget.${isForBrowser ? 'failedAgain' : problem}`)}
      onReset={retry}
    />
  )
}

const LONGEST_SILENCE_MS = 20_000

interface PageProps extends Props {
  uri: string
  onDenied(): void
  onFailure(): void
}

function TryOnPage({ uri, frame, isClipOn, onClipOnChange, onDenied, onFailure }: PageProps) {
  const t = useT()
  const gender = useCurrentUserQuery().data?.guessGender
  const [isDetecting, setIsDetecting] = useState(false)
  const [isReady, setIsReady] = useState(false)
  const heardAt = useRef(0)

  // A page can load and then do nothing, and nobody would say so.
  useEffect(() => void (heardAt.current = performance.now()), [])
  useInterval(
    () => {
      if (performance.now() - heardAt.current > LONGEST_SILENCE_MS) onFailure()
    },
    isReady ? null : 1000,
  )

  function hear(text: string) {
    const message = readPageMessage(text)
    if (!message) return
    heardAt.current = performance.now()
    handleMessageFromWebview(message, {
      onDenied,
      onDetectionChange: setIsDetecting,
      // The page itself shows when it changes the frame later.
      onFrameLoading: (isLoading) => !isLoading && setIsReady(true),
    })
  }

  const { vtoId, clipOnVtoId } = frame
  const pupillaryDistance = deducePupillaryDistanceFromGender(gender)
  return (
    <Box sx={{ flex: 1 }}>
      <WebPage
        uri={uri}
        label={t('eyewear:vtoWidget.page', { name: frame.name })}
        mayFilm
        message={JSON.stringify({
          type: 'vto-frame',
          data: { vtoId, clipOnVtoId, isClipOn, pupillaryDistance },
        })}
        onMessage={hear}
        onFailure={onFailure}
      />
      <EyewearVTOClipOnAction frame={frame} value={isClipOn} onChange={onClipOnChange} />
      <EyewearVTOLoader
        message={t(`eyewear:vtoWidget.${isDetecting ? 'frameLoading' : 'starting'}`)}
        isReady={isReady}
      />
    </Box>
  )
}
