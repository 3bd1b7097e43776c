import { useEffect, useId, useImperativeHandle, useState, type Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Box, MotionView, Text, type MotionStyle, type Sx } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { Defs, RadialGradient, Rect, Stop, Svg } from '@/platform/Svg'

export interface AnimationEvent {
  name: string
  properties?: Record<string, unknown>
}

export interface AnimationPlayer {
  play(): void
  pause(): void
  fireState(stateMachine: string, name: string): void
  setInputValue(stateMachine: string, name: string, value: number | boolean): void
  setTextRunValue(run: string, text: string): void
}

interface Props {
  ref: Ref<AnimationPlayer>
  style?: StyleProp<ViewStyle>
  url?: string
  resourceName?: string
  /** It has begun to play, also after a pause. */
  onPlay(): void
  onEvent(event: AnimationEvent): void
  onError(error: unknown): void
}

/** How long it takes from one state to the next. */
const PASSAGE_MS = 1000

const ground: Sx = { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' }
const words: Sx = { position: 'absolute' }
const breath: MotionStyle = {
  animationName: { from: { transform: [{ scale: 0.8 }] }, to: { transform: [{ scale: 1 }] } },
  animationDuration: 5000,
  animationTimingFunction: 'ease-in-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
}

/** "enter_intro" leads to "intro_entered", and "leave_intro" to "intro_left". */
function eventAfter(trigger: string) {
  const [, way, state] = /^(enter|leave)_(.+)$/.exec(trigger) ?? []
  return state && `${state}_${way === 'enter' ? 'entered' : 'left'}`
}

/**
 * Stands in for the player of animation files, for which this app has no kit yet: a soft light that breathes,
 * with the animation's texts in it. It goes through the same states and tells of them.
 */
export function DrawnAnimation({ ref, style, url, resourceName, ...listeners }: Props) {
  const [isPlaying, setIsPlaying] = useState(true)
  const [coming, setComing] = useState(['intro_done'])
  const [texts, setTexts] = useState<Record<string, string>>({})
  const [progress, setProgress] = useState(1)
  const gradientId = `light${useId().replace(/\W/g, '')}`
  const latest = useLatest(listeners)
  const isMissing = !url && !resourceName

  useImperativeHandle(
    ref,
    () => ({
      play: () => setIsPlaying(true),
      pause: () => setIsPlaying(false),
      fireState(_stateMachine, name) {
        const event = eventAfter(name)
        if (event) setComing((events) => [...events, event])
      },
      setInputValue(_stateMachine, name, value) {
        if (name.endsWith('_progress')) setProgress(Number(value))
      },
      setTextRunValue: (run, text) => setTexts((all) => ({ ...all, [run]: text })),
    }),
    [],
  )

  useEffect(() => {
    if (isMissing) latest.current.onError(new Error('The animation has no file'))
    else if (isPlaying) latest.current.onPlay()
  }, [isMissing, isPlaying, latest])

  useEffect(() => {
    const [name, ...later] = coming
    if (isMissing || !isPlaying || !name) return
    const timer = setTimeout(() => {
      setComing(later)
      latest.current.onEvent({ name })
    }, PASSAGE_MS)
    return () => clearTimeout(timer)
  }, [isMissing, isPlaying, coming, latest])

  return (
    <Box sx={ground} style={style}>
      <MotionView style={[breath, { animationPlayState: isPlaying ? 'running' : 'paused' }]}>
        <Svg aria-hidden width={320} height={320} viewBox="0 0 100 100">
          <Defs>
            <RadialGradient id={gradientId}>
              <Stop offset="0" stopColor="white" stopOpacity={0.1 + 0.2 * progress} />
              <Stop offset="1" stopColor="white" stopOpacity="0" />
            </RadialGradient>
          </Defs>
          <Rect width="100" height="100" fill={`url(#${gradientId})`} />
        </Svg>
      </MotionView>
      <Box sx={words}>
        {Object.entries(texts).map(([run, text]) => (
          <Text key={run} size="size32" color="white" textAlign="center">
            {text}
          </Text>
        ))}
      </Box>
    </Box>
  )
}
