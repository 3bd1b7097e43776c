import { Children, isValidElement, use, useState, type ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'
import type { MotionViewProps } from '../motion/motionStyle'
import { MotionView } from '../motion/MotionView'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import { Announcement } from '../typography/Announcement'
import { plainText } from '../typography/plainText'
import { TextContext } from '../typography/TextContext'
import { idle, useSx, type Sx } from './sx'

type PressProps = Pick<
  PressAreaProps,
  'onPress' | 'onLongPress' | 'onPressIn' | 'onPressOut' | 'disabled' | 'haptic'
>

export interface BoxProps extends ViewProps, PressProps, Pick<MotionViewProps, 'ref'> {
  sx?: Sx
  onHoverIn?: () => void
  onHoverOut?: () => void
  children?: ReactNode
}

type StillProps = Omit<BoxProps, keyof PressProps>

/** A view styled by tokens. With a press handler it is a button; without one it takes no focus. */
export function Box({ onPress, onLongPress, onPressIn, onPressOut, disabled, haptic, ...rest }: BoxProps) {
  const isInText = use(TextContext) !== null
  const { sx, onHoverIn, onHoverOut, style, ...viewProps } = rest
  const sxStyle = useSx(sx)

  let box
  if (onPress || onLongPress || onPressIn || onPressOut) {
    box = <PressArea {...rest} {...{ onPress, onLongPress, onPressIn, onPressOut, disabled, haptic }} />
  } else if (onHoverIn || onHoverOut || (sx && LIVELY.some((key) => key in sx))) {
    box = <LivelyBox {...rest} />
  } else {
    box = <View {...viewProps} style={[sxStyle, style]} />
  }
  if (rest.role === 'alert') {
    box = (
      <>
        {box}
        <Spoken>{rest.children}</Spoken>
      </>
    )
  }
  // A view inside a sentence hands no font on: the texts in it start afresh.
  return isInText ? <TextContext value={null}>{box}</TextContext> : box
}

/** A line for each part, so that a title doesn't run into its text. Whoever has an announcement inside words it alone. */
function Spoken({ children }: { children: ReactNode }) {
  const parts = Children.toArray(children)
  if (parts.some((part) => isValidElement(part) && part.type === Announcement)) return null
  return <Announcement>{parts.map(plainText).join('\n')}</Announcement>
}

// By key and not by value, so that `hoverStyle: isOn && {…}` doesn't mount the children anew.
const LIVELY = ['animation', 'enterStyle', 'hoverStyle', 'focusStyle']

function LivelyBox({ sx, style, onHoverIn, onHoverOut, ...rest }: StillProps) {
  const [hovered, setHovered] = useState(false)
  const [focused, setFocused] = useState(false)
  return (
    <MotionView
      {...rest}
      style={[useSx(sx, { ...idle, hovered, focused }), style]}
      onPointerEnter={(event) => {
        setHovered(true)
        onHoverIn?.()
        rest.onPointerEnter?.(event)
      }}
      onPointerLeave={(event) => {
        setHovered(false)
        onHoverOut?.()
        rest.onPointerLeave?.(event)
      }}
      onFocus={(event) => {
        setFocused(true)
        rest.onFocus?.(event)
      }}
      onBlur={(event) => {
        setFocused(false)
        rest.onBlur?.(event)
      }}
    />
  )
}
