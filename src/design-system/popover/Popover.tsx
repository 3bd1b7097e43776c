/*
 * Joins a trigger, a close button and a bottom sheet through one context. The state stays with the
 * caller: a press calls `onOpenChange`, and nothing moves until the caller passes the new `open`
 * back. `Popover` hands both down, and its parts read them from the context without props of their
 * own.
 */
import { createContext, use, useEffect, type ReactNode } from 'react'
import { Logger } from '@/foundation/logger'
import { Box } from '../box/Box'
import type { Sx } from '../box/sx'
import { BottomSheet } from '../overlay/BottomSheet'
import { Trigger, type TriggerProps } from './Trigger'

export interface PopoverProps {
  open?: boolean
  onOpenChange?: (open: boolean) => void
  children: ReactNode
}

/**
 * The default applies to a part used outside a `Popover`: it counts as closed, and its presses do
 * nothing.
 */
const PopoverContext = createContext({ open: false, setOpen(_open: boolean) {} })

/** A trigger and the content that it opens, in a sheet. The caller keeps `open`. */
export function Popover({ open, onOpenChange, children }: PopoverProps) {
  // One prop without the other isn't enough. Then the children aren't drawn either, so the trigger
  // is absent as well, and the effect logs the error after the render.
  const isControlled = open !== undefined && onOpenChange !== undefined
  useEffect(() => {
    if (isControlled) return
    Logger.error('Popover: must be controlled to render on mobile. Pleae set `open` and `onOpenChange` props')
  }, [isControlled])
  return isControlled ? (
    <PopoverContext value={{ open, setOpen: onOpenChange }}>{children}</PopoverContext>
  ) : null
}

type HandleProps = Pick<TriggerProps, 'asChild' | 'children' | 'sx' | 'onLayout' | 'testID' | 'aria-label'>

/**
 * `onPress` comes after the spread, so the toggle can't be replaced by a passed prop.
 */
function PopoverTrigger({ noAria, ...rest }: HandleProps & { noAria?: boolean }) {
  const { open, setOpen } = use(PopoverContext)
  return (
    <Trigger
      {...(!noAria && { 'aria-haspopup': 'dialog', 'aria-expanded': open })}
      {...rest}
      onPress={() => setOpen(!open)}
    />
  )
}

function PopoverClose(props: HandleProps) {
  const { setOpen } = use(PopoverContext)
  return <Trigger {...props} onPress={() => setOpen(false)} />
}

interface PopoverContentProps {
  /** Stands in the sheet's bar and names it. */
  title?: string
  /** For content that changes its height, so that the sheet keeps still. */
  minHeight?: number | `${number}%`
  sx?: Sx
  children: ReactNode
}

/**
 * `sx` and the children go to the box inside the sheet, not to the sheet.
 */
function PopoverContent({ title, minHeight, ...body }: PopoverContentProps) {
  const { open, setOpen } = use(PopoverContext)
  return (
    <BottomSheet.Modal
      visible={open}
      onClose={() => setOpen(false)}
      closeButton="close"
      navTitle={title}
      minHeight={minHeight}
      avoidKeyboard
    >
      <Box {...body} />
    </BottomSheet.Modal>
  )
}

Popover.Trigger = PopoverTrigger
Popover.Content = PopoverContent
Popover.Close = PopoverClose
