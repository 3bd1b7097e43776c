import { useThemeConfig } from '../theme/OndrelProvider'
import { LinkText, openHref } from './LinkText'
import { Text, type TextProps } from './Text'
import { useWarnIfInsideTextNext } from './TextNext'

export interface AProps extends TextProps {
  /** Opened in place of calling `onPress`. */
  href?: string
}

export function A({ href, onPress, testID, 'aria-label': label, sx, ...rest }: AProps) {
  useWarnIfInsideTextNext('A')
  const { color, textDecoration } = useThemeConfig().components.A.variants.primary
  const text = (props?: TextProps) => (
    <Text
      weight="medium"
      color={color}
      {...rest}
      {...props}
      sx={{ textDecorationLine: textDecoration, ...sx }}
    />
  )
  const names = { testID, 'aria-label': label }
  const press = href ? () => void openHref(href) : onPress
  if (!press || rest.disabled) return text(names)
  return (
    <LinkText {...names} role="link" onPress={press}>
      {(_, textProps) => text(textProps)}
    </LinkText>
  )
}
