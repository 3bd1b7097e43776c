import { useEffect, useId, useRef, useState, type ReactNode } from 'react'
import { Platform, type LayoutRectangle, type View, type ViewStyle } from 'react-native'
import { Box } from '../box/Box'
import { useT } from '../texts/useT'
import { plainText } from '../typography/plainText'
import { isTextCompatibleReactNode, TextNext, useHasTextNextAncestor } from '../typography/TextNext'
import { TooltipBubble } from './TooltipBubble'
import { TooltipLayer } from './TooltipLayer'
import { Trigger, type TriggerProps } from './Trigger'

export interface TooltipNextProps extends Pick<
  TriggerProps,
  'asChild' | 'children' | 'aria-label' | 'testID'
> {
  label: ReactNode
  /** Flows with a sentence. By default, whenever it stands in one. */
  inline?: boolean
}

const OPEN_DELAY = 200
/** Time for the pointer to cross from the trigger to the label. */
const CLOSE_DELAY = 120
const inSentence = { display: 'inline-flex' as ViewStyle['display'], verticalAlign: 'middle' } as const

export const TooltipNextStyledLabelText = ({ children }: { children: ReactNode }) => (
  <TextNext color="$grey0" size="$text100" weight="medium">
    {children}
  </TextNext>
)

/** A short dark label that opens on a press, under a resting pointer, and on the keyboard's focus. */
export function TooltipNext({ label, inline, asChild, children, ...rest }: TooltipNextProps) {
  const t = useT()
  const id = useId()
  const isInText = useHasTextNextAncestor()
  const anchor = useRef<View>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [place, setPlace] = useState<LayoutRectangle>()
  useEffect(() => () => clearTimeout(timer.current), [])

  function open() {
    clearTimeout(timer.current)
    anchor.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }))
  }
  function close() {
    clearTimeout(timer.current)
    setPlace(undefined)
  }
  function after(delay: number, change: () => void) {
    clearTimeout(timer.current)
    timer.current = setTimeout(change, delay)
  }

  return (
    <Box
      ref={anchor}
      collapsable={false}
      sx={{ display: 'flex', alignSelf: 'flex-start' }}
      {...(Platform.OS === 'web' && {
        style: (inline ?? isInText) && inSentence,
        onPointerEnter: () => after(OPEN_DELAY, open),
        onPointerLeave: ({ nativeEvent }) => nativeEvent.pointerType !== 'touch' && after(CLOSE_DELAY, close),
        // Once the browser has scrolled the trigger into view.
        onFocus: () => after(50, open),
        onBlur: close,
      })}
    >
      <Trigger
        {...(!asChild && { 'aria-label': plainText(children) || t('ondrel:TooltipNext.moreInformation') })}
        {...rest}
        asChild={asChild}
        aria-describedby={place && id}
        accessibilityHint={plainText(label) || undefined}
        onPress={open}
      >
        {isTextCompatibleReactNode(children) ? <TextNext>{children}</TextNext> : children}
      </Trigger>
      {place && (
        <TooltipLayer onDismiss={close}>
          <TooltipBubble id={id} trigger={place}>
            {isTextCompatibleReactNode(label) ? (
              <TooltipNextStyledLabelText>{label}</TooltipNextStyledLabelText>
            ) : (
              label
            )}
          </TooltipBubble>
        </TooltipLayer>
      )}
    </Box>
  )
}
TooltipNext.StyledLabelText = TooltipNextStyledLabelText
