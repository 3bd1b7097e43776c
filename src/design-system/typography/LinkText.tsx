import { use, useState, type KeyboardEvent, type ReactNode } from 'react'
import { Platform, type GestureResponderEvent } from 'react-native'
import { links } from '@/platform/links'
import { Logger } from '@/foundation/logger'
import { idle, type Interaction } from '../box/sx'
import { PressArea } from '../press/PressArea'
import { IsInFrontContext } from '../screen/surroundings'
import type { BaseTextProps } from './BaseText'
import { TextContext } from './TextContext'

export async function openHref(href: string) {
  if (!(await links.open(href))) Logger.warn('Failed to open href')
}

interface LinkTextProps extends Pick<BaseTextProps, 'testID' | 'aria-label'> {
  role: 'link' | 'button'
  onPress: (event: GestureResponderEvent) => void
  children: (interaction: Interaction, textProps?: BaseTextProps) => ReactNode
}

/** In a sentence, Android's screen reader finds links alone. */
const reachable = { role: 'link' } as const

/** A link that stands alone gets a finger's touch area. In a sentence it stays a run of text, which can wrap. */
export function LinkText({ children, ...link }: LinkTextProps) {
  const isInSentence = use(TextContext) !== null
  const isInFront = use(IsInFrontContext)
  const [interaction, setInteraction] = useState(idle)
  if (!isInSentence) {
    return (
      <PressArea {...link} sx={{ flexShrink: 1, maxWidth: '100%', borderRadius: '$px4' }}>
        {(state) => children(state)}
      </PressArea>
    )
  }

  const track = (change: Partial<Interaction>) => () => setInteraction((before) => ({ ...before, ...change }))
  // The first two reach a phone, the others a browser.
  const handlers = {
    onPress: (event: GestureResponderEvent) => void (isInFront() && link.onPress(event)),
    onPressIn: track({ pressed: true }),
    onPressOut: track({ pressed: false }),
    onMouseDown: track({ pressed: true }),
    onMouseUp: track({ pressed: false }),
    onMouseEnter: track({ hovered: true }),
    onMouseLeave: track({ hovered: false, pressed: false }),
    onFocus: track({ focused: true }),
    onBlur: track({ focused: false }),
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter' || event.repeat) return
      // Or a button would be pressed twice, and a row round the sentence as well.
      event.preventDefault()
      event.stopPropagation()
      ;(event.currentTarget as HTMLElement).click()
    },
  }
  return children(interaction, { ...link, ...(Platform.OS === 'android' && reachable), ...handlers })
}
