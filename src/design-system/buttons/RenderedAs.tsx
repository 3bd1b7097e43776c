import { cloneElement, useState, type ReactElement, type ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { idle, useSx, type Interaction } from '../box/sx'
import type { PressAreaProps } from '../press/PressArea'

export type RenderAs = (props: { children: ReactNode }) => ReactElement<PressAreaProps>

interface RenderedAsProps extends Omit<PressAreaProps, 'style' | 'children'> {
  renderAs: RenderAs
  style: (interaction: Interaction) => StyleProp<ViewStyle>
  children: (interaction: Interaction) => ReactNode
}

/** Draws nothing of its own: the caller's element, a link for one, gets the style and the handlers. */
export function RenderedAs({ renderAs, sx, style, children, onPress, ...rest }: RenderedAsProps) {
  const [interaction, setInteraction] = useState(idle)
  const track = (change: Partial<Interaction>) => () => setInteraction((before) => ({ ...before, ...change }))
  const sxStyle = useSx(sx, interaction)
  const element = renderAs({ children: children(interaction) })
  return cloneElement(element, {
    ...rest,
    style: [sxStyle, style(interaction)],
    onPress(event) {
      if (rest.disabled) return
      element.props.onPress?.(event)
      onPress?.(event)
    },
    onPressIn: track({ pressed: true }),
    onPressOut: track({ pressed: false }),
    onHoverIn: track({ hovered: true }),
    onHoverOut: track(idle),
  })
}
