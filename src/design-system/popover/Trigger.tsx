import { cloneElement, isValidElement, type ReactNode } from 'react'
import { PressArea, type PressAreaProps } from '../press/PressArea'

export interface TriggerProps extends PressAreaProps {
  /** The child is pressable itself, so no button goes around it. */
  asChild?: boolean
  children: ReactNode
}

export function Trigger({ asChild, children, ...area }: TriggerProps) {
  if (!asChild || !isValidElement<PressAreaProps>(children))
    return <PressArea {...area}>{children}</PressArea>
  return cloneElement(children, {
    ...area,
    onPress(event) {
      children.props.onPress?.(event)
      area.onPress?.(event)
    },
  })
}
