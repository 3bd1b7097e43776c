import { Children, createContext, use, useEffect, type ReactNode } from 'react'
import { Logger } from '@/foundation/logger'
import type { Sx } from '../box/sx'
import { useThemeConfig } from '../theme/OndrelProvider'
import { BaseText, type BaseTextProps } from './BaseText'
import { TextContext } from './TextContext'

export interface TextNextProps extends BaseTextProps {
  transform?: Sx['textTransform']
}

const TextNextContext = createContext(false)

/** Follows the theme. Inside another text it inherits size, colour, weight and italics, but not the font. */
export function TextNext({ color, fontFamily, transform, sx, ...rest }: TextNextProps) {
  const { defaultFontFamily, overriddenColors } = useThemeConfig().components.TextNext
  const isNested = use(TextContext) !== null
  const wanted = color ?? (isNested ? undefined : '$paragraph')
  return (
    <TextNextContext value>
      <BaseText
        {...rest}
        color={wanted && (overriddenColors[wanted] ?? wanted)}
        fontFamily={fontFamily ?? defaultFontFamily}
        sx={{ textTransform: transform, ...sx }}
      />
    </TextNextContext>
  )
}

export const isTextCompatibleReactNode = (node: ReactNode) =>
  Children.toArray(node).every((child) => typeof child === 'string' || typeof child === 'number')

/** For content that may hold views, which a phone can't draw inside a text. */
export const TextNextSafe = (props: TextNextProps) =>
  isTextCompatibleReactNode(props.children) ? <TextNext {...props} /> : props.children

export const useHasTextNextAncestor = () => use(TextNextContext)

export function useWarnIfInsideTextNext(componentName: string) {
  const isInside = useHasTextNextAncestor()
  useEffect(() => {
    if (!isInside) return
    Logger.warn(
      `<${componentName} /> component should not be nested inside a Typography Next component (e.g. TextNext, ParagraphNext, ...). ` +
        `You might want to use the Ondrel Next equivalent (<${componentName}Next />). /docs/components/typography/${componentName}Next`,
    )
  }, [isInside, componentName])
  return isInside
}
