import { useState, type ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Box, Loader, type IconProps } from '@/design-system'
import { BareVideo } from '@/platform/videoPlayer'
import type { TrackingData } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useEscapeKey } from './useEscapeKey'
import { usePlayback } from './usePlayback'
import { VideoControl, type VideoControlProps } from './VideoControl'
import { VideoFailure } from './VideoFailure'
import { VideoSubtitleOverlay } from './VideoSubtitleOverlay'

export type VideoPlayerEvent = 'started' | 'resumed' | 'paused' | 'completed' | 'closed'

/** Times are in seconds. */
export interface VideoPlayerProps {
  style?: StyleProp<ViewStyle>
  title?: string
  subtitle?: string
  source: { uri: string }
  subtitlesUri?: string
  /** Width divided by height. */
  aspectRatio?: number
  resizeMode?: 'contain' | 'cover' | 'fill'
  controlsVisibility?: VideoControlProps['visibility']
  hiddenControlsOnStart?: boolean
  renderCustomControls?(controls: VideoControlProps): ReactNode
  settingsIcon?: IconProps['visual']
  /** Takes the place of the message with its retry. */
  errorView?: ReactNode
  /** Until the first picture is there. */
  placeholderView?: ReactNode
  /** In milliseconds. */
  progressUpdateInterval?: number
  /** The fraction of the film at which it starts. */
  startPct?: number
  /** What every tracked event carries, such as the film's id. */
  trackingData?: TrackingData
  onLoadStart?(): void
  onLoad?(duration: number): void
  onReadyForDisplay?(): void
  onProgress?(currentTime: number): void
  /** The furthest fraction of the film that was reached. */
  onMaxProgress?(fraction: number): void
  onVideoPlayerEvent?(type: VideoPlayerEvent, currentTime: number, duration: number): void
  onEnd?(): void
  /** The member has gone to another place in the film. */
  onSeek?(): void
  onError?(error: unknown): void
  onClose?(): void
  onSettings?(): void
}

/** A film with its controls and subtitles. It plays only while its screen is in front and the app isn't locked. */
export const VideoPlayer = (props: VideoPlayerProps) => <Player key={props.source.uri} {...props} />

function Player(props: VideoPlayerProps) {
  const { source, subtitlesUri, aspectRatio, resizeMode = 'contain', hiddenControlsOnStart } = props
  const { attempt, hasFailed, retry, controls, surface } = usePlayback(props)
  const [isDisplayed, setIsDisplayed] = useState(false)
  useEscapeKey(controls.onClose)

  function display() {
    setIsDisplayed(true)
    props.onReadyForDisplay?.()
  }

  const controlProps: VideoControlProps = {
    ...controls,
    title: props.title,
    subtitle: props.subtitle,
    visibility: props.controlsVisibility,
    hiddenOnStart: hiddenControlsOnStart,
    settingsIcon: props.settingsIcon,
    onSettings: props.onSettings,
    hasFailed,
  }
  const { renderCustomControls = (all) => <VideoControl {...all} /> } = props
  const placeholder = props.placeholderView ?? (hiddenControlsOnStart && <Loader color="white" />)

  return (
    <Box style={[styles.player, props.style]}>
      <Box style={[styles.picture, aspectRatio && resizeMode === 'contain' ? { aspectRatio } : styles.whole]}>
        {!hasFailed && (
          <BareVideo
            key={attempt}
            uri={source.uri}
            contentFit={resizeMode}
            onDisplay={display}
            {...surface}
          />
        )}
        {subtitlesUri && !hasFailed && (
          <VideoSubtitleOverlay uri={subtitlesUri} currentTime={controls.currentTime} />
        )}
      </Box>
      {!isDisplayed && !hasFailed && <Box style={styles.placeholder}>{placeholder}</Box>}
      {renderCustomControls(controlProps)}
      {hasFailed && (props.errorView ?? <VideoFailure onRetry={retry} />)}
    </Box>
  )
}

const styles = StyleSheet.create({
  player: { justifyContent: 'center' },
  picture: { width: '100%', maxHeight: '100%' },
  whole: { height: '100%' },
  placeholder: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
})
