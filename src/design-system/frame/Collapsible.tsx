import { createContext, use, useState, type ReactNode } from 'react'
import { Box, type BoxProps } from '../box/Box'
import { PressArea, type PressAreaProps } from '../press/PressArea'

const CollapsibleContext = createContext({ open: false, toggle() {} })

/** A disclosure without a look of its own: a `Collapsible.Trigger` and a `Collapsible.Content`. */
export function Collapsible(props: BoxProps) {
  const [open, setOpen] = useState(false)
  return (
    <CollapsibleContext value={{ open, toggle: () => setOpen(!open) }}>
      <Box {...props} />
    </CollapsibleContext>
  )
}

interface TriggerProps extends Omit<PressAreaProps, 'children' | 'onPress'> {
  children: ReactNode | ((state: { open: boolean }) => ReactNode)
}

Collapsible.Trigger = function CollapsibleTrigger({ children, sx, ...rest }: TriggerProps) {
  const { open, toggle } = use(CollapsibleContext)
  return (
    <PressArea {...rest} aria-expanded={open} onPress={toggle} sx={{ pressStyle: { opacity: 0.6 }, ...sx }}>
      {typeof children === 'function' ? children({ open }) : children}
    </PressArea>
  )
}

Collapsible.Content = function CollapsibleContent(props: BoxProps) {
  return use(CollapsibleContext).open ? <Box {...props} /> : null
}
