import { useRef, useState, type KeyboardEvent } from 'react'
import { Platform, StyleSheet, View, type GestureResponderEvent } from 'react-native'
import { haptics } from '@/platform/haptics'
import { Box } from '../box/Box'
import { MotionView } from '../motion/MotionView'
import { useT } from '../texts/useT'
import { animations } from '../tokens/animations'
import { colors } from '../tokens/colors'
import { minimumTouchSize } from '../tokens/sizes'
import { BaseText } from '../typography/BaseText'
import { clamp, KNOB_SIZE, knobOffset, segmentsOf, type SliderVariant } from './sliderScale'

export interface SegmentedSliderProps {
  variant?: SliderVariant
  minimumValue: number
  maximumValue: number
  /** Absent until a level is chosen. */
  value?: number | null
  onChange: (value: number) => void
  minimumLabel?: string
  maximumLabel?: string
  labelForValue?: (value: number, index: number) => string | undefined
  /** The bar's width until it is measured. */
  initialViewWidth?: number
  /** The question that is answered. The two ends name the slider otherwise. */
  'aria-label'?: string
}

const DRAG_DISTANCE = 6
const KEY_STEPS: Record<string, number | undefined> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
}
const glide = animations.$easeOut200

/** One of the whole numbers between two bounds, chosen by a drag, a tap or the arrow keys. */
export function SegmentedSlider(props: SegmentedSliderProps) {
  const { variant = 'neutral', minimumValue, maximumValue, value, minimumLabel, maximumLabel } = props
  const t = useT()
  const [width, setWidth] = useState(props.initialViewWidth ?? 0)
  /** With the value that this touch has reported, since a quick one ends before that is drawn. */
  const touch = useRef<{ barLeft: number; startX: number; isDrag: boolean; reported?: number }>({
    barLeft: 0,
    startX: 0,
    isDrag: false,
  })

  const steps = Math.max(maximumValue - minimumValue, 1)
  const chosen = typeof value === 'number' ? clamp(value - minimumValue, 0, steps) : undefined
  const level = chosen ?? Math.round(steps / 2)
  const segments = segmentsOf(steps, chosen ?? 0, variant)
  const knobColor = (segments.findLast(({ filled }) => filled > 0) ?? segments[0])?.color
  const valueLabel = chosen === undefined ? undefined : props.labelForValue?.(minimumValue + chosen, chosen)

  function choose(wanted: number, before = value) {
    const next = clamp(minimumValue + Math.round(wanted), minimumValue, maximumValue)
    if (next !== before) {
      haptics.play('selection')
      props.onChange(next)
    }
    return next
  }

  // The first step takes the level that the knob waits on.
  const step = (by: number) => choose(chosen === undefined ? level : level + by)

  function follow({ nativeEvent }: GestureResponderEvent) {
    const { barLeft, reported } = touch.current
    if (width > 0) touch.current.reported = choose(((nativeEvent.pageX - barLeft) / width) * steps, reported)
  }

  function onKeyDown(event: KeyboardEvent) {
    const by = KEY_STEPS[event.key]
    if (by) step(by)
    else if (event.key === 'Home') choose(0)
    else if (event.key === 'End') choose(steps)
    else return
    event.preventDefault()
  }

  return (
    <View>
      {props.labelForValue && (
        <BaseText aria-hidden weight="medium" align="center">
          {valueLabel || '\u00a0'}
        </BaseText>
      )}
      {/* On Android a page that scrolls takes a drag that drifts, unless another view has taken it over before. */}
      <View
        onMoveShouldSetResponder={() => Platform.OS === 'android' && touch.current.isDrag}
        onResponderGrant={() => true}
        onResponderTerminationRequest={() => false}
        onResponderMove={follow}
        onResponderRelease={follow}
      >
        <View
          accessible
          tabIndex={0}
          {...(Platform.OS === 'web' ? { role: 'slider' } : { accessibilityRole: 'adjustable' })}
          aria-label={
            props['aria-label'] ?? `${minimumLabel ?? minimumValue} – ${maximumLabel ?? maximumValue}`
          }
          aria-valuemin={minimumValue}
          aria-valuemax={maximumValue}
          aria-valuenow={minimumValue + level}
          aria-valuetext={
            chosen === undefined ? t('ondrel:SegmentedSlider.noValue') : (valueLabel ?? String(value))
          }
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
          onKeyDown={onKeyDown}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          // Nothing is chosen when the finger lands: it may be about to scroll the screen.
          onStartShouldSetResponder={() => true}
          onResponderGrant={({ nativeEvent: { pageX, locationX } }) => {
            touch.current = { barLeft: pageX - locationX, startX: pageX, isDrag: false }
          }}
          onResponderMove={(event) => {
            touch.current.isDrag ||= Math.abs(event.nativeEvent.pageX - touch.current.startX) > DRAG_DISTANCE
            if (touch.current.isDrag) follow(event)
          }}
          onResponderTerminationRequest={() => Platform.OS === 'android' || !touch.current.isDrag}
          onResponderRelease={follow}
          style={styles.touchArea}
        >
          <View style={styles.bar}>
            {segments.map(({ filled, color }, index) => (
              <View key={index} style={styles.segment}>
                <MotionView
                  style={{ flex: 1, width: `${filled * 100}%`, backgroundColor: color, ...glide }}
                />
              </View>
            ))}
            {width > 0 && (
              <MotionView
                style={[
                  styles.knob,
                  chosen === undefined ? styles.waitingKnob : { backgroundColor: knobColor },
                  { transform: [{ translateX: knobOffset(steps, level, width) }], ...glide },
                ]}
              />
            )}
          </View>
        </View>
      </View>
      <Box sx={{ flexDirection: 'row', gap: '$px16' }}>
        <BaseText size="size14" color="grey700" sx={{ flex: 1 }}>
          {minimumLabel}
        </BaseText>
        <BaseText size="size14" color="grey700" align="right" sx={{ flex: 1 }}>
          {maximumLabel}
        </BaseText>
      </Box>
    </View>
  )
}

const styles = StyleSheet.create({
  touchArea: {
    height: minimumTouchSize,
    justifyContent: 'center',
    borderRadius: 12,
    cursor: 'pointer',
    outlineColor: colors.action500,
    outlineOffset: 2,
    ...(Platform.OS === 'web' && { touchAction: 'pan-y', userSelect: 'none' }),
  },
  bar: { height: KNOB_SIZE, flexDirection: 'row', alignItems: 'center', gap: 4, pointerEvents: 'none' },
  segment: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: colors.grey200 },
  knob: { position: 'absolute', left: 0, width: KNOB_SIZE, height: KNOB_SIZE, borderRadius: KNOB_SIZE / 2 },
  waitingKnob: { backgroundColor: colors.white, borderWidth: 2, borderColor: colors.grey600 },
})
