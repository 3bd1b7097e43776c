import { Icon, type IconProps } from '../../icon/Icon'
import { BaseText } from '../../typography/BaseText'
import { Card, type CardProps } from '../card/Card'
import { Frame } from '../layout/Frame'
import { Emoji } from '../pictures/Emoji'

export interface ServiceButtonProps extends Pick<CardProps, 'disabled' | 'onClick' | 'style'> {
  title: string
  subtitle?: string
  icon?: IconProps['visual']
  iconGradient?: IconProps['variant']
  /** Holds over `icon`. */
  emoji?: string
}

/** A card that opens a service. */
export function ServiceButton({ title, subtitle, icon, iconGradient, emoji, ...card }: ServiceButtonProps) {
  const grey = card.disabled && 'grey400'
  return (
    <Card {...card}>
      <Frame direction="row" alignment="middle-left" width="fill" height="fill" gap={4}>
        {emoji ? (
          <Emoji visual={emoji} size="size32" />
        ) : (
          <Icon visual={icon} size="size32" variant={grey || iconGradient} />
        )}
        <Frame width="fill">
          <BaseText size="size14" weight="medium" color={grey || 'grey900'}>
            {title}
          </BaseText>
          {subtitle ? (
            <BaseText size="size14" color={grey || 'grey700'}>
              {subtitle}
            </BaseText>
          ) : null}
        </Frame>
      </Frame>
    </Card>
  )
}
