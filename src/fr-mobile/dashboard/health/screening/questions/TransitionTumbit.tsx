/*
 * Draws a character in a named pose in front of a coloured cloud. The two tables turn the names
 * that callers pass into an expression, an emoji and a colour. The whole picture fades in when it
 * is mounted, whereas the two layers get their sliding style only while the screen is focused, so
 * that they slide again on each return.
 */
import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import {
  Box,
  Emoji,
  MotionView,
  Plimsy,
  resolveColor,
  type Color,
  type Expression,
  type MotionStyle,
} from '@/design-system'
import { Path, Svg } from '@/platform/Svg'

export interface Pose {
  expression: Expression
  /** What it holds up. */
  emoji?: string
}

/**
 * `satisfies` checks the entries against `Pose` but keeps the exact keys, from which the type of
 * `visual` is derived. A new entry is accepted there without further changes.
 */
const poses = {
  blink: { expression: 'blink' },
  'blink-alt': { expression: 'blink', emoji: '🪷' },
  chef: { expression: 'pleased', emoji: '🥗' },
  gym: { expression: 'cool', emoji: '💪' },
  heartHands: { expression: 'love', emoji: '🫶' },
  thumbUp: { expression: 'happy', emoji: '👍' },
  sleepy: { expression: 'sleepy', emoji: '💤' },
  think: { expression: 'think' },
  thumbsUp: { expression: 'laughing', emoji: '👍' },
  wink: { expression: 'wink', emoji: '🌸' },
} satisfies Record<string, Pose>

/** The ground's colour. */
const backdrops = { bg1: 'blue100', bg2: 'yellow100', bg3: 'action100', bg4: 'pink100' } satisfies Record<
  string,
  Color
>
type Backdrop = keyof typeof backdrops

const fading: MotionStyle = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 300,
}

/** It begins once the screen itself has arrived. */
const sliding = (from: number, animationDuration: number): MotionStyle => ({
  animationName: { from: { transform: [{ translateX: from }] }, to: { transform: [{ translateX: 0 }] } },
  animationDuration,
  animationDelay: 300,
  animationFillMode: 'backwards',
  animationTimingFunction: 'ease-out',
})

/**
 * The cloud's path is drawn in these units and the `Svg` gets no view box, so another width or
 * height would not scale the cloud.
 */
const WIDTH = 260
const HEIGHT = 200
const CLOUD =
  'M64 184C24 184 4 150 18 118C2 78 42 46 78 56C98 10 164 8 184 46C228 38 262 76 244 116C258 154 232 184 192 184Z'

interface Props {
  visual: keyof typeof poses
  /** Any of the four, unless given. */
  background?: Backdrop
}

/** The character before its backdrop. Both slide in, each at its own pace, whenever the screen comes to the front. */
export function TransitionTumbit({ visual, background }: Props) {
  const isInFront = useIsFocused()
  // Drawn once per mount, so that a new render does not change the colour. `Math.random()` stays
  // below 1: 0.6 times 4 is 2.4, which becomes index 2, `bg3`.
  const [anyBackdrop] = useState(() => {
    const names = Object.keys(backdrops) as Backdrop[]
    return names[Math.floor(Math.random() * names.length)]!
  })
  // The wider type makes `emoji` readable for poses that have none.
  const { expression, emoji }: Pose = poses[visual]
  // Both layers fill the same box, and the later one lies on top. The cloud comes 30 from the left
  // in 600 ms and the character 60 from the right in 900 ms. With the shared delay of 300 ms they
  // come to rest after 900 and 1200 ms.
  const layer = (from: number, duration: number) => [
    { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' } as const,
    isInFront && sliding(from, duration),
  ]

  return (
    <MotionView aria-hidden style={[{ width: WIDTH, height: HEIGHT }, fading]}>
      <MotionView style={layer(-30, 600)}>
        <Svg width={WIDTH} height={HEIGHT}>
          <Path d={CLOUD} fill={resolveColor(backdrops[background ?? anyBackdrop])} />
        </Svg>
      </MotionView>
      <MotionView style={layer(60, 900)}>
        <Plimsy expression={expression} size={148} />
        {emoji && (
          <Box sx={{ position: 'absolute', right: 32, bottom: 16 }}>
            <Emoji visual={emoji} size={64} />
          </Box>
        )}
      </MotionView>
    </MotionView>
  )
}
