import { Box } from '../box/Box'
import type { Sx } from '../box/sx'
import { Icon, type IconProps } from '../icon/Icon'
import { lookUp } from '../pictures/lookUp'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import { useT } from '../texts/useT'
import { useThemeConfig } from '../theme/OndrelProvider'
import type { Color } from '../tokens/resolveColor'
import { BaseText } from '../typography/BaseText'

export interface NavButtonProps extends Pick<
  PressAreaProps,
  'disabled' | 'onPress' | 'onLongPress' | 'testID'
> {
  visual?: IconProps['visual']
  text?: string
  color?: Color
  pressedColor?: Color
  showBadge?: boolean
  /** The usual icons (help, settings, close, share) name themselves. Any other needs it. */
  accessibilityLabel?: string
}

const iconNames = {
  RoundedHelp: 'ondrel:NavButton.help',
  RoundedHelpLine: 'ondrel:NavButton.help',
  Settings: 'ondrel:NavButton.settings',
  Share: 'ondrel:NavButton.share',
  Close: 'ondrel:BackButton.close',
} as const

const badge: Sx = {
  position: 'absolute',
  top: 0,
  right: 0,
  width: 12,
  height: 12,
  borderRadius: 6,
  borderWidth: 2,
  borderColor: 'white',
  backgroundColor: 'negative',
}

export function NavButton({
  visual,
  text,
  color,
  pressedColor,
  showBadge,
  accessibilityLabel,
  ...rest
}: NavButtonProps) {
  const t = useT()
  const { actionColor, pressedActionColor } = useThemeConfig().components.Nav
  if (visual && text)
    throw new Error('NavButton: visual and text cannot be used together with current variant')
  if ('emoji' in rest) throw new Error('NavButton: emoji cannot be used together with current variant')

  const iconName = lookUp(iconNames, visual ?? '')
  return (
    <PressArea
      {...rest}
      aria-label={accessibilityLabel ?? (iconName && t(iconName))}
      sx={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: '$px4' }}
    >
      {({ pressed }) => {
        const tint = pressed ? (pressedColor ?? pressedActionColor) : (color ?? actionColor)
        return (
          <>
            {visual ? (
              <Icon visual={visual} size="size32" color={tint} />
            ) : (
              <BaseText weight="medium" color={tint} maxFontSizeMultiplier={1.5}>
                {text}
              </BaseText>
            )}
            {showBadge && <Box sx={visual ? badge : { ...badge, top: -4, right: -8 }} />}
          </>
        )
      }}
    </PressArea>
  )
}
