/*
 * Shows avatars as a row of radio buttons that snaps to the middle of the window. A swipe reports
 * a place through `useSnappingRow`, a press reports the avatar and scrolls to it, and both end in
 * `onChoose`. The choice itself belongs to the parent, which hands it back as `chosen`.
 */
import { useRef } from 'react'
import { ScrollView, useWindowDimensions } from 'react-native'
import type { GamificationAvatar } from '@/api-sdk/content/gamification'
import { PressArea, useReducedMotion } from '@/design-system'
import { inBrowser, useSnappingRow } from '@/shared/common-mobile/screens/useSnappingRow'
import { useBodySize } from '../rewards/avatars/useBodySize'
import { AvatarCard } from './AvatarCard'

/**
 * Half of it pads each side of a card, so neighbours stand a whole gap apart.
 */
const GAP = 16

interface Props {
  label: string
  avatars: readonly GamificationAvatar[]
  /**
   * Must be an object from `avatars`: cards are compared by identity, and a copy would leave them
   * all unselected.
   */
  chosen: GamificationAvatar
  onChoose(avatar: GamificationAvatar): void
}

/** Avatars side by side. The one in the middle is chosen, by a press or a swipe. */
export function AvatarRow({ label, avatars, chosen, onChoose }: Props) {
  const { width } = useWindowDimensions()
  const bodySize = useBodySize()
  // The step from one card to the next. With a body of 200 it is 216, so place 2 is scrolled to at
  // 432.
  const size = bodySize + GAP
  const animated = !useReducedMotion()
  const list = useRef<ScrollView>(null)
  const snapping = useSnappingRow(size, (place) => {
    // A place outside the list finds no avatar and changes nothing.
    const avatar = avatars[place]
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
      {...snapping}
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
