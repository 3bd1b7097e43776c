import { useEffect, useRef } from 'react'
import { Platform, ScrollView, useWindowDimensions, type ViewStyle } from 'react-native'
import type { GamificationAvatar } from '@/api-sdk/content/gamification'
import { PressArea, useReducedMotion } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useBodySize } from '../rewards/avatars/useBodySize'
import { AvatarCard } from './AvatarCard'

const GAP = 16
// A browser doesn't say when a swipe has come to rest: a pause this long tells it everywhere.
const REST_MS = 150

/** A browser knows no `snapToInterval`. */
const inBrowser = (css: object) => (Platform.OS === 'web' ? (css as ViewStyle) : undefined)

interface Props {
  label: string
  avatars: readonly GamificationAvatar[]
  chosen: GamificationAvatar
  onChoose(avatar: GamificationAvatar): void
}

/** Avatars side by side. The one in the middle is chosen, by a press or a swipe. */
export function AvatarRow({ label, avatars, chosen, onChoose }: Props) {
  const { width } = useWindowDimensions()
  const bodySize = useBodySize()
  const size = bodySize + GAP
  const animated = !useReducedMotion()
  const list = useRef<ScrollView>(null)

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const restAt = useLatest((x: number) => {
    const avatar = avatars[Math.round(x / size)]
    if (avatar) onChoose(avatar)
  })

  function press(avatar: GamificationAvatar, place: number) {
    onChoose(avatar)
    list.current?.scrollTo({ x: place * size, animated })
  }
  return (
    <ScrollView
      ref={list}
      role="radiogroup"
      aria-label={label}
      horizontal
      snapToInterval={size}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        const { x } = contentOffset
        clearTimeout(timer.current)
        timer.current = setTimeout(() => restAt.current(x), REST_MS)
      }}
      style={inBrowser({ scrollSnapType: 'x mandatory' })}
      // The first and the last one rest in the middle too.
      contentContainerStyle={{ paddingHorizontal: (width - size) / 2 }}
    >
      {avatars.map((avatar, place) => (
        <PressArea
          key={avatar.code}
          role="radio"
          aria-label={avatar.name}
          aria-checked={avatar === chosen}
          onPress={() => press(avatar, place)}
          sx={{ padding: GAP / 2, borderRadius: '$px24', outlineOffset: -4 }}
          style={inBrowser({ scrollSnapAlign: 'center' })}
        >
          <AvatarCard avatar={avatar} size={bodySize} selected={avatar === chosen} />
        </PressArea>
      ))}
    </ScrollView>
  )
}
