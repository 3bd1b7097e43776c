/*
 * Draws the controls over a film and decides when they can be seen. It holds no playback state:
 * time and status come in as props, and presses go out through `play`, `pause` and `seekTo`.
 * `useVisibility` keeps whether the controls are awake. Touches, focus, jumps and seeks wake them,
 * and a timer puts them to sleep again while the film runs.
 */
import { useEffect, useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import {
  BaseText,
  Box,
  colors,
  Icon,
  Loader,
  PressArea,
  useScreenReader,
  type IconProps,
} from '@/design-system'
import { useInsets } from '@/design-system/screen/surroundings'
import { msToTimeString } from '@/foundation/durations'
import { SeekBar } from '@/platform/SeekBar'
import { useT } from '../typed'
import { FadingControls, TouchLayer } from './TouchLayer'

/** How far the dark ground of the controls goes on beyond the screen, so that no edge shows while they slide in. */
export const videoControlsExtraPadding = 500

const HIDE_AFTER_MS = 3000
/**
 * In seconds. The two icons have the number in them, so they must change along with it.
 */
const JUMP = 10

/** Times are in seconds. */
export interface VideoControlProps {
  title?: string
  subtitle?: string
  isPaused: boolean
  /** Something is still on its way, be it the film or its next part. */
  isLoading: boolean
  currentTime: number
  /**
   * Absent or 0 while the length isn't known: the bar is then disabled, and a jump forward has no
   * upper limit.
   */
  duration?: number
  /** By themselves they come with a touch, and go while the film plays. */
  visibility?: 'auto' | 'always' | 'never'
  /**
   * Read at the first drawing only. A film that stands paused, with nothing loading, still brings
   * the controls up.
   */
  hiddenOnStart?: boolean
  settingsIcon?: IconProps['visual']
  /** Only the ways out are left. */
  hasFailed?: boolean
  play(): void
  pause(): void
  seekTo(position: number): void
  onClose?(): void
  onSettings?(): void
}

const formatTime = (seconds: number) => msToTimeString(Math.floor(seconds) * 1000)

function useVisibility({ visibility = 'auto', hiddenOnStart, isPaused, isLoading }: VideoControlProps) {
  // A new record starts the time afresh.
  const [touch, setTouch] = useState({ isAwake: !hiddenOnStart })
  const wake = () => setTouch({ isAwake: true })
  const hasScreenReader = useScreenReader()
  const [hasBegun, setHasBegun] = useState(false)
  // Set while drawing, which React allows because the condition is false the next time. It never
  // goes back to false.
  if (!isPaused && !hasBegun) setHasBegun(true)
  // Loading before the film has begun doesn't wake hidden controls, but a stall later on does.
  // When nothing loads, a pause is enough.
  const isStill = isLoading ? hasBegun : isPaused
  // Without the second condition each drawing would set a new record and cause another, without
  // end.
  if (isStill && !touch.isAwake) wake()

  useEffect(() => {
    // While the film is paused or loading no timer runs, so the controls stay.
    if (!touch.isAwake || isPaused || isLoading) return
    const timer = setTimeout(() => setTouch({ isAwake: false }), HIDE_AFTER_MS)
    // `touch` is among the dependencies: a touch after two seconds drops the old timer, and the
    // controls get their full three seconds again.
    return () => clearTimeout(timer)
  }, [touch, isPaused, isLoading])

  // A screen reader keeps them in place under 'auto', but 'never' hides them even then.
  const isVisible = visibility === 'always' || (visibility === 'auto' && (touch.isAwake || hasScreenReader))
  return { isVisible, wake }
}

/** What lies over a film: close and title on top; play, jumps and the bar at the foot. */
export function VideoControl(props: VideoControlProps) {
  const { title, subtitle, isPaused, isLoading, currentTime, duration = 0, onClose, onSettings } = props
  const t = useT()
  const { top, bottom } = useInsets()
  const { isVisible, wake } = useVisibility(props)

  const jump = (seconds: number) => (
    <ControlButton
      label={t(seconds < 0 ? 'player:back' : 'player:forward', { seconds: Math.abs(seconds) })}
      icon={seconds === JUMP ? 'Forward10' : 'Back10'}
      onPress={() => {
        wake()
        // At 4 seconds a jump back ends at 0, and at 115 of 120 a jump forward ends at 120. A
        // length of 0 becomes `Infinity`, or else each jump would lead to the start.
        props.seekTo(Math.min(Math.max(currentTime + seconds, 0), duration || Infinity))
      }}
    />
  )

  return (
    <TouchLayer onTouch={wake}>
      <FadingControls isVisible={isVisible} slide={-100} onFocus={wake}>
        <Box style={[styles.top, { paddingTop: videoControlsExtraPadding + top + 8 }]}>
          {onClose && <ControlButton label={t('player:close')} icon="Close" onPress={onClose} />}
          <Box sx={{ flex: 1 }}>
            {title ? (
              <BaseText role="heading" aria-level={1} weight="medium" color="white" numberOfLines={2}>
                {title}
              </BaseText>
            ) : null}
            {subtitle ? (
              <BaseText size="size14" color="white" numberOfLines={1}>
                {subtitle}
              </BaseText>
            ) : null}
          </Box>
          {onSettings && !props.hasFailed && (
            <ControlButton
              label={t('player:subtitles')}
              icon={props.settingsIcon ?? 'Settings'}
              onPress={onSettings}
            />
          )}
        </Box>
      </FadingControls>
      {!props.hasFailed && (
        <FadingControls isVisible={isVisible} slide={200} onFocus={wake}>
          <Box style={[styles.bottom, { paddingBottom: videoControlsExtraPadding + Math.max(bottom, 16) }]}>
            <Box style={[styles.row, { justifyContent: 'center', gap: 24 }]}>
              {jump(-JUMP)}
              <ControlButton
                label={t(isPaused ? 'player:play' : 'player:pause')}
                icon={isPaused ? 'Play' : 'Pause'}
                isLarge
                isBusy={isLoading}
                onPress={isPaused ? props.play : props.pause}
              />
              {jump(JUMP)}
            </Box>
            <Box style={styles.row}>
              <Time>{formatTime(currentTime)}</Time>
              <SeekBar
                position={currentTime}
                duration={duration}
                step={0.1}
                onSeek={(position) => {
                  // Called for each seek, so that the controls don't fade under the member's
                  // finger.
                  wake()
                  props.seekTo(position)
                }}
                disabled={!duration}
                label={t('player:position')}
                valueText={t('player:positionOf', {
                  position: formatTime(currentTime),
                  duration: formatTime(duration),
                })}
                color={colors.white}
              />
              <Time>{formatTime(duration)}</Time>
            </Box>
          </Box>
        </FadingControls>
      )}
    </TouchLayer>
  )
}

/**
 * Hidden from screen readers, as the bar tells both times in its `valueText`. Digits of equal
 * width keep the bar from shifting every second.
 */
const Time = ({ children }: { children: ReactNode }) => (
  <BaseText aria-hidden size="size14" color="white" style={{ fontVariant: ['tabular-nums'] }}>
    {children}
  </BaseText>
)

interface ControlButtonProps {
  label: string
  icon: IconProps['visual']
  isLarge?: boolean
  isBusy?: boolean
  onPress(): void
}

/**
 * While busy it keeps its label but shows a loader and takes no press, so a film can't be paused
 * while it loads.
 */
function ControlButton({ label, icon, isLarge, isBusy, onPress }: ControlButtonProps) {
  const side = isLarge ? 64 : 44
  return (
    <PressArea
      aria-label={label}
      aria-busy={isBusy}
      onPress={isBusy ? undefined : onPress}
      sx={{ width: side, height: side, borderRadius: side / 2, outlineColor: 'white' }}
      style={styles.button}
    >
      {isBusy ? (
        <Loader aria-hidden color="white" />
      ) : (
        <Icon visual={icon} size={isLarge ? 'size40' : 'size24'} color="white" />
      )}
    </PressArea>
  )
}

const ground = { backgroundColor: '#000000a6', paddingHorizontal: 16 }

/**
 * The negative margins balance the extra padding given above. With no inset, the top has 500 + 8
 * of padding and a margin of -500, which leaves its buttons 8 from the edge. Change both together.
 */
const styles = StyleSheet.create({
  top: {
    ...ground,
    marginTop: -videoControlsExtraPadding,
    paddingBottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  bottom: { ...ground, marginBottom: -videoControlsExtraPadding, paddingTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  button: { alignItems: 'center', justifyContent: 'center' },
})
