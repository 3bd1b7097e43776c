import { useImperativeHandle, useRef } from 'react'
import type { BareVideoProps } from './videoPlayer'

export type { VideoHandle } from './videoPlayer'

export function BareVideo({
  ref,
  uri,
  contentFit,
  isAccompanied: _isAccompanied,
  ...events
}: BareVideoProps) {
  const element = useRef<HTMLVideoElement>(null)

  useImperativeHandle(ref, () => ({
    position: () => element.current?.currentTime ?? 0,
    play() {
      // Refused when the page may not sound by itself, and cut short by a pause. What can't be read has its event.
      element.current?.play().catch((error) => {
        // It may have been started again since.
        if (!element.current?.paused) return
        events.onWaiting(false)
        // The pause has told of itself.
        if (error.name !== 'AbortError') events.onPlaying(false)
      })
    },
    pause: () => element.current?.pause(),
    seek: (position) =>
      new Promise((resolve) => {
        const film = element.current
        if (!film) return resolve()
        film.addEventListener('seeked', () => resolve(), { once: true })
        film.currentTime = position
      }),
  }))

  return (
    <video
      ref={element}
      src={uri}
      // The controls around it say what it is.
      aria-hidden
      playsInline
      disablePictureInPicture
      onLoadedMetadata={({ currentTarget: { duration } }) =>
        events.onLoad(Number.isFinite(duration) ? duration : 0)
      }
      onLoadedData={events.onDisplay}
      // One that plays tells by itself when it goes on.
      onCanPlay={({ currentTarget }) => currentTarget.paused && events.onWaiting(false)}
      onWaiting={() => events.onWaiting(true)}
      onPlaying={() => {
        events.onWaiting(false)
        events.onPlaying(true)
      }}
      onPause={({ currentTarget }) => currentTarget.paused && events.onPlaying(false)}
      onEnded={events.onEnd}
      onError={({ currentTarget }) => events.onError(currentTarget.error)}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: contentFit }}
    />
  )
}
