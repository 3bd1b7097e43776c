/*
 * Draws a short coloured label in a rounded frame, with an optional icon before the words and a
 * cross after them. One hue gives both the tint behind and the colour of the words. The caller's
 * frame props are spread last, so they replace the defaults one by one, and a `style` takes the
 * place of the whole default one.
 */
import type { ReactNode } from 'react'
import { useLanguage, type Language } from '@/foundation/texts'
import { variantIcons } from '../../feedback/Alert'
import { tintOf } from '../../feedback/tint'
import { Icon, type IconProps } from '../../icon/Icon'
import { lookUp } from '../../pictures/lookUp'
import { useIsEnhancedAccessiblityTheme } from '../../theme/OndrelProvider'
import type { Monochrome } from '../../tokens/colors'
import { BaseText, type BaseTextProps } from '../../typography/BaseText'
import { Frame, type FrameProps } from '../layout/Frame'

const removeTexts: Record<Language, string> = {
  fr: 'Retirer l’étiquette',
  en: 'Remove tag',
  es: 'Quitar la etiqueta',
  nl: 'Label verwijderen',
}

export interface TagProps extends FrameProps {
  color?: Monochrome
  size?: BaseTextProps['size']
  /** In place of the icon that the enhanced-accessibility theme gives some colours. */
  iconVisual?: IconProps['visual']
  /**
   * Also decides whether there is a cross at all. It is called without the press event.
   */
  onClose?: () => void
  /**
   * The name of the cross for screen readers. By default it joins the language's words with the
   * tag's own, as in "Remove tag, Paris", but only if `children` is a plain string; for anything
   * else the words stand alone.
   */
  closeLabel?: string
  children?: ReactNode
}

export function Tag({
  color = 'action',
  size = 'size14',
  iconVisual,
  onClose,
  closeLabel,
  children,
  ...frame
}: TagProps) {
  const remove = removeTexts[useLanguage()]
  const isEnhanced = useIsEnhancedAccessiblityTheme()
  // The stronger words of some hues, since the others can't be read on their own tint.
  const { backgroundColor, titleColor } = tintOf(color, true)
  // Falsy outside the enhanced theme, and then no icon is drawn unless `iconVisual` gives one.
  const drawVariantIcon = isEnhanced && lookUp(variantIcons, color)
  return (
    <Frame
      direction="row"
      alignment="middle-center"
      width="hug"
      padding={{ horizontal: 3, vertical: 1 }}
      gap={1.5}
      borderRadius="size12"
      backgroundColor={backgroundColor}
      style={{ maxWidth: '100%' }}
      {...frame}
    >
      {iconVisual ? (
        <Icon visual={iconVisual} size="size16" color={titleColor} />
      ) : (
        drawVariantIcon && drawVariantIcon({ size: 'size16' })
      )}
      <BaseText size={size} color={titleColor} sx={{ flexShrink: 1 }}>
        {children}
      </BaseText>
      {onClose && (
        <Icon
          visual="Close"
          size="size16"
          color={titleColor}
          aria-label={closeLabel ?? (typeof children === 'string' ? `${remove}, ${children}` : remove)}
          onPress={() => onClose()}
        />
      )}
    </Frame>
  )
}
