import { createContext, use, type ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { HStack } from '../box/stacks'
import { resolveColor, type Color } from '../tokens/resolveColor'
import { baseNumber, type TextSize } from '../tokens/sizes'
import { itemsOf } from './children'
import { paragraphStep } from './Paragraph'
import { Strong, Text } from './Text'

const UlStyleContext = createContext<{ textStyle?: StyleProp<TextStyle>; indentLevel: number }>({
  indentLevel: 0,
})
/** 0 is an item without a number. */
const OlNumberContext = createContext(0)

export interface UlProps {
  size?: TextSize
  color?: Color
  indentLevel?: number
  /** For the texts of the items: a list draws nothing of its own. */
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

export function Ul({ size, color = 'grey900', indentLevel = 1, style, children }: UlProps) {
  const textStyle = [{ color: resolveColor(color), marginBottom: baseNumber }, paragraphStep(size), style]
  return (
    <UlStyleContext value={{ textStyle, indentLevel }}>
      {/* Bullets inside a numbered item must not show that item's number. */}
      <OlNumberContext value={0}>{children}</OlNumberContext>
    </UlStyleContext>
  )
}

export function Ol({ children, ...rest }: UlProps) {
  return (
    <Ul {...rest}>
      {itemsOf(children).map((item, index) => (
        <OlNumberContext key={index} value={index + 1}>
          {item}
        </OlNumberContext>
      ))}
    </Ul>
  )
}

export function Li({ children }: { children?: ReactNode }) {
  const { textStyle, indentLevel } = use(UlStyleContext)
  const number = use(OlNumberContext)
  return (
    <HStack sx={{ marginLeft: indentLevel * 3 * baseNumber }}>
      <Text
        textAlign="right"
        style={textStyle}
        sx={{ marginRight: 5, flexShrink: 0, minWidth: number ? 4 * baseNumber : undefined }}
      >
        {number ? `${number}.` : <Strong>•</Strong>}
      </Text>
      <Text style={textStyle} sx={{ flexShrink: 1, minWidth: 0 }}>
        {children}
      </Text>
    </HStack>
  )
}
