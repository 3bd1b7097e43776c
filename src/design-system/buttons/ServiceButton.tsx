import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { Box } from '../box/Box'
import { Card, type CardProps } from '../card/Card'
import { Frame } from '../frame/Frame'
import type { Alignment, Direction } from '../frame/frameLayout'
import { Icon, type IconProps } from '../icon/Icon'
import { Avatar, type AvatarProps } from '../pictures/Avatar'
import { Emoji } from '../pictures/Emoji'
import type { TextSize } from '../tokens/sizes'
import { BaseText } from '../typography/BaseText'

export interface ServiceButtonProps extends Omit<CardProps, 'children'> {
  title: string
  titleSize?: TextSize
  subtitle?: ReactNode
  direction?: Direction
  alignment?: Alignment
  centerText?: boolean
  icon?: IconProps['visual']
  iconGradient?: IconProps['variant']
  emoji?: string
  avatar?: AvatarProps
  avatarSize?: AvatarProps['size']
  customVisual?: ReactNode
}

export function ServiceButton({
  title,
  titleSize,
  subtitle,
  direction = 'row',
  alignment = 'middle-left',
  centerText,
  icon,
  iconGradient,
  emoji,
  avatar,
  avatarSize = 'size32',
  customVisual,
  ...card
}: ServiceButtonProps) {
  const { disabled } = card
  // Tiles stand three abreast: the letters grow as far as that leaves each word whole.
  const { width } = useWindowDimensions()
  const tileText = { numberOfLines: 2, maxFontSizeMultiplier: Math.max(1, width / 300) }
  return (
    <Card {...card}>
      <Frame
        direction={direction}
        alignment={alignment}
        width="fill"
        height="fill"
        gap={avatarSize === 'size48' ? 3 : 2}
      >
        <Icon visual={icon} size="size32" variant={disabled ? 'grey400' : iconGradient} />
        {emoji ? <Emoji visual={emoji} size="size32" /> : null}
        {avatar && <Avatar {...avatar} size={avatarSize} />}
        {customVisual}
        <Box sx={{ flexGrow: 1, flexShrink: 1, maxWidth: '100%' }}>
          <BaseText
            {...tileText}
            size={titleSize}
            weight="medium"
            color={disabled ? 'grey400' : 'grey900'}
            align={centerText ? 'center' : undefined}
          >
            {title}
          </BaseText>
          {subtitle ? (
            <BaseText {...tileText} size="size14" color={disabled ? 'grey400' : 'grey700'}>
              {subtitle}
            </BaseText>
          ) : null}
        </Box>
      </Frame>
    </Card>
  )
}
