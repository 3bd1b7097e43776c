import type { ReactNode } from 'react'
import { Box } from '../box/Box'
import type { Sx } from '../box/sx'
import { Icon, type IconProps } from '../icon/Icon'
import { useT } from '../texts/useT'
import { baseNumber } from '../tokens/sizes'
import { BaseText } from '../typography/BaseText'
import { useInsets } from './surroundings'

const backgrounds = { action: '$indigo500', warning: '$orange500', negative: '$red500' } as const

export interface BannerProps {
  color?: keyof typeof backgrounds
  title: ReactNode
  leftIcon?: IconProps['visual']
  icon?: IconProps['visual']
  onPressIcon?: () => void
  onPress?: () => void
  /** The banner lies under the status bar. */
  touchesTopEdge?: boolean
}

const row: Sx = { flexDirection: 'row', alignItems: 'center', gap: '$px12', outlineColor: 'white' }

export function Banner({
  color = 'action',
  title,
  leftIcon,
  icon,
  onPressIcon,
  onPress,
  touchesTopEdge = true,
}: BannerProps) {
  const t = useT()
  const { top } = useInsets()
  const paddingTop = 3 * baseNumber + (touchesTopEdge ? top : 0)
  const hasIconButton = Boolean(icon && onPressIcon)
  // The icon's button stands beside the banner's: buttons don't nest.
  return (
    <Box sx={{ flexDirection: 'row', alignItems: 'center', backgroundColor: backgrounds[color] }}>
      <Box
        onPress={onPress}
        sx={{ ...row, flex: 1, paddingLeft: '$px16', paddingRight: hasIconButton ? '$px12' : '$px16' }}
        style={{ paddingTop, paddingBottom: 3 * baseNumber, outlineOffset: -4 }}
      >
        <Icon visual={leftIcon} color="white" />
        <BaseText weight="medium" color="white" align="left" sx={{ flex: 1 }}>
          {title}
        </BaseText>
        {!hasIconButton && <Icon visual={icon} color="white" />}
      </Box>
      {hasIconButton && (
        <Icon
          visual={icon}
          color="white"
          aria-label={t('ondrel:Banner.more')}
          onPress={onPressIcon}
          hitSlop={10}
          sx={{ marginRight: '$px16', marginTop: paddingTop - 3 * baseNumber, outlineColor: 'white' }}
        />
      )}
    </Box>
  )
}
