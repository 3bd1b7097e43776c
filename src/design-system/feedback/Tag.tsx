import { Children } from 'react'
import { Frame, type FrameProps } from '../frame/Frame'
import { Icon, type IconProps } from '../icon/Icon'
import { useT } from '../texts/useT'
import type { Monochrome } from '../tokens/colors'
import { BaseText } from '../typography/BaseText'
import { useHasLargeLetters } from '../typography/useHasLargeLetters'
import { tintOf } from './tint'

export interface TagProps extends FrameProps {
  color?: Monochrome
  /** Darker words for "warning", "pink" and "blue", which don't reach 4.5:1 without it. */
  highContrast?: boolean
  icon?: IconProps['visual']
  onClose?: () => void
  closeIcon?: IconProps['visual']
  /** One, unless the member reads large letters: a status must be whole. */
  numberOfLines?: number
}

export function Tag({
  color = 'action',
  highContrast,
  icon,
  onClose,
  closeIcon = 'Close',
  numberOfLines = 1,
  style,
  children,
  ...frame
}: TagProps) {
  const t = useT()
  const hasLargeLetters = useHasLargeLetters()
  const { backgroundColor, titleColor, iconColor } = tintOf(color, highContrast)
  const close = t('ondrel:BackButton.close')
  return (
    <Frame
      direction="row"
      alignment="middle-center"
      distribution="space-between"
      padding={{ horizontal: 3, vertical: 1 }}
      gap={1}
      borderRadius="size12"
      backgroundColor={backgroundColor}
      style={[{ maxWidth: '100%' }, style]}
      {...frame}
    >
      <Icon visual={icon} size="size16" color={iconColor} />
      {Children.toArray(children).some((child) => child !== '') && (
        <BaseText
          size="size14"
          color={titleColor}
          numberOfLines={hasLargeLetters ? 0 : numberOfLines}
          sx={{ flexShrink: 1 }}
        >
          {children}
        </BaseText>
      )}
      {onClose && (
        <Icon
          visual={closeIcon}
          size="size12"
          color={titleColor}
          aria-label={typeof children === 'string' ? `${close}, ${children}` : close}
          onPress={() => onClose()}
        />
      )}
    </Frame>
  )
}
