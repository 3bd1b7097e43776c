import { Platform, type GestureResponderEvent, type TextStyle } from 'react-native'
import { idle, type Interaction } from '../box/sx'
import { useThemeConfig } from '../theme/OndrelProvider'
import { animations } from '../tokens/animations'
import { LinkText, openHref } from './LinkText'
import { TextNext, type TextNextProps } from './TextNext'

export interface ANextProps extends TextNextProps {
  /** Opened before `onPress` is called. */
  href?: string
  /** Looks like the text around it. */
  unstyled?: boolean
}

// Only a browser can animate a run of text.
const fading = Platform.select({
  web: {
    transitionProperty: 'color',
    transitionDuration: `${animations.ANext.transitionDuration}ms`,
  } as TextStyle,
})

export function ANext(props: ANextProps) {
  const { href, onPress, disabled, unstyled, color, testID, 'aria-label': label, sx, style, ...rest } = props
  const theme = useThemeConfig().components.ANext
  const isStyled = !disabled && !unstyled

  function text({ hovered, focused, pressed }: Interaction, textProps?: TextNextProps) {
    const shade = pressed ? theme.pressedColor : focused ? theme.focusedColor : (color ?? theme.color)
    return (
      <TextNext
        {...(isStyled && { color: shade, weight: 'medium' })}
        {...rest}
        {...textProps}
        sx={{
          cursor: disabled ? 'text' : 'pointer',
          ...(!unstyled && { textDecorationLine: hovered ? 'underline' : theme.textDecoration, ...sx }),
        }}
        style={[fading, style]}
      />
    )
  }

  function press(event: GestureResponderEvent) {
    if (href) void openHref(href)
    onPress?.(event)
  }

  const names = { testID, 'aria-label': label }
  if (disabled || !(href || onPress)) return text(idle, names)
  return (
    <LinkText {...names} role={href ? 'link' : 'button'} onPress={press}>
      {text}
    </LinkText>
  )
}
