import { useVideoPlayer, VideoView, type VideoPlayer, type VideoPlayerStatus } from 'expo-video'
import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react'
import { StyleSheet } from 'react-native'

/** Times are in seconds. */
export interface VideoHandle {
  position(): number
  play(): void
  pause(): void
  /** Done once the film is there. While a finger drags, a picture that lies within the tolerance will do. */
  seek(position: number, tolerance?: number): Promise<void>
}

export interface BareVideoProps {
  ref: Ref<VideoHandle>
  uri: string
  contentFit: 'contain' | 'cover' | 'fill'
  /** Another sound of ours goes on beside it. Phones otherwise let the newer one stop the older. */
  isAccompanied?: boolean
  /** Once, as soon as it can be played and sought in. A length that nobody knows is 0. */
  onLoad(duration: number): void
  /** The first picture is there. */
  onDisplay(): void
  /** Also tells of what the system does: a call that comes in, or a page that may not begin to sound by itself. */
  onPlaying(isPlaying: boolean): void
  /** The rest is still on its way. */
  onWaiting(isWaiting: boolean): void
  onEnd(): void
  onError(error: unknown): void
}

/** The kit doesn't tell when it has found the place. */
const SEEK_MS = 250

const share = (player: VideoPlayer, isAccompanied = false) =>
  void (player.audioMixingMode = isAccompanied ? 'mixWithOthers' : 'auto')

/** A streamed film without controls, paused at first. It fills its parent. Another address needs another `key`. */
export function BareVideo({ ref, uri, contentFit, isAccompanied, onDisplay, ...events }: BareVideoProps) {
  const player = useVideoPlayer(uri)
  useEffect(() => {
    share(player, isAccompanied)
  }, [player, isAccompanied])

  useImperativeHandle(ref, () => ({
    position: () => player.currentTime,
    play: () => player.play(),
    pause: () => player.pause(),
    seek(position, tolerance = 0) {
      player.seekTolerance = { toleranceBefore: tolerance, toleranceAfter: tolerance }
      player.currentTime = position
      return new Promise((resolve) => setTimeout(resolve, SEEK_MS))
    },
  }))

  const isLoaded = useRef(false)
  const onStatus = useEffectEvent((status: VideoPlayerStatus, error?: unknown) => {
    if (status === 'error') return events.onError(error)
    if (status === 'readyToPlay' && !isLoaded.current) {
      isLoaded.current = true
      events.onLoad(player.duration)
    }
    events.onWaiting(status !== 'readyToPlay')
  })
  const onPlaying = useEffectEvent(events.onPlaying)
  const onEnd = useEffectEvent(events.onEnd)

  useEffect(() => {
    const subscriptions = [
      player.addListener('statusChange', ({ status, error }) => onStatus(status, error)),
      player.addListener('playingChange', ({ isPlaying }) => onPlaying(isPlaying)),
      player.addListener('playToEnd', () => onEnd()),
    ]
    // It began to load before anybody listened.
    onStatus(player.status)
    return () => subscriptions.forEach((subscription) => subscription.remove())
  }, [player])

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit={contentFit}
      onFirstFrameRender={onDisplay}
      // Android would draw it on a surface of its own, which ignores rounded corners and a film that lies below.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  )
}
