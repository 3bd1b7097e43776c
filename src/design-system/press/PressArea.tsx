import { use, useState, type ReactNode } from 'react'
import type { GestureResponderEvent, Role, StyleProp } from 'react-native'
import { haptics, type Haptic } from '@/platform/haptics'
import { idle, useSx, type Interaction, type Sx } from '../box/sx'
import type { MotionPressableProps, MotionStyle } from '../motion/motionStyle'
import { MotionPressable } from '../motion/MotionView'
import { IsInFrontContext } from '../screen/surroundings'
import { useThemeConfig } from '../theme/OndrelProvider'
import { usePlatformPress } from './usePlatformPress'

type ByInteraction<Value> = Value | ((interaction: Interaction) => Value)

export interface PressAreaProps extends Omit<
  MotionPressableProps,
  'role' | 'style' | 'children' | 'disabled' | 'onPress'
> {
  /** A button, unless given. `null` for an area that holds controls of its own: buttons don't nest. */
  role?: Role | null
  onPress?: (event: GestureResponderEvent) => void
  disabled?: boolean
  haptic?: Haptic
  sx?: Sx
  style?: ByInteraction<StyleProp<MotionStyle>>
  children?: ByInteraction<ReactNode>
}

/** Everything that is pressed: its role, keys, focus ring, touch area and haptics. Only the page in front hears it. */
export function PressArea({
  role = 'button',
  haptic,
  sx,
  style,
  children,
  onPress,
  ...rest
}: PressAreaProps) {
  const isInFront = use(IsInFrontContext)
  const [interaction, setInteraction] = useState(idle)
  // A disabled control gets no more events, so it would never learn that the finger or the pointer has left.
  if (rest.disabled && interaction !== idle) setInteraction(idle)

  // An iPhone's screen reader takes an accessible area for one thing, and reaches nothing that it holds.
  const props = { accessible: role !== null, ...rest, role: role ?? undefined }
  const platformProps = usePlatformPress(props)
  const focusRing = useSx({ outlineColor: useThemeConfig().focusRingColor })
  const sxStyle = useSx(sx, interaction)

  const track =
    <Event,>(change: Partial<Interaction>, handler?: ((event: Event) => void) | null) =>
    (event: Event) => {
      setInteraction((before) => ({ ...before, ...change }))
      handler?.(event)
    }

  function press(event: GestureResponderEvent) {
    if (!isInFront()) return
    if (haptic) haptics.play(haptic)
    onPress?.(event)
  }

  return (
    <MotionPressable
      {...props}
      {...platformProps}
      style={[focusRing, sxStyle, typeof style === 'function' ? style(interaction) : style]}
      onPress={onPress && press}
      onPressIn={track({ pressed: true }, rest.onPressIn)}
      onPressOut={track({ pressed: false }, rest.onPressOut)}
      onHoverIn={track({ hovered: true }, rest.onHoverIn)}
      onHoverOut={track({ hovered: false, pressed: false }, rest.onHoverOut)}
      onFocus={track({ focused: true }, rest.onFocus)}
      onBlur={track({ focused: false }, rest.onBlur)}
    >
      {typeof children === 'function' ? children(interaction) : children}
    </MotionPressable>
  )
}
