import type { GestureResponderEvent } from 'react-native'
import { useLanguage } from '@/foundation/texts'
import { Box } from '../../box/Box'
import { Icon } from '../../icon/Icon'
import { PressArea, type PressAreaProps } from '../../press/PressArea'
import { useT } from '../../texts/useT'
import { BaseText } from '../../typography/BaseText'
import { hug } from '../css/hug'
import { backButtonTexts } from './texts'
import { useFollowLink } from './useFollowLink'

const icons = {
  arrowLeft: 'ArrowLeftAlt',
  arrowRight: 'ArrowRightAlt',
  cross: 'Close',
  arrowDropdown: 'ArrowDropdown',
  arrowDropup: 'ArrowDropup',
} as const
type BackButtonVariant = keyof typeof icons

function useName(variant: BackButtonVariant) {
  const t = useT()
  const { goNext, expand, collapse } = backButtonTexts[useLanguage()]
  return {
    arrowLeft: t('ondrel:BackButton.goBack'),
    arrowRight: goNext,
    cross: t('ondrel:BackButton.close'),
    arrowDropdown: expand,
    arrowDropup: collapse,
  }[variant]
}

export interface BackButtonProps extends Pick<PressAreaProps, 'testID' | 'aria-expanded' | 'aria-controls'> {
  /** Shown beside the icon. Without one, a screen reader hears what the icon means. */
  label?: string
  variant?: BackButtonVariant
  /** Makes it a link, which can't be disabled. */
  href?: string
  disabled?: boolean
  onClick?: (event: GestureResponderEvent) => void
}

/** Leads back, on or away, or opens and closes what stands below. */
export function BackButton({
  label,
  variant = 'arrowLeft',
  href,
  disabled,
  onClick,
  ...rest
}: BackButtonProps) {
  const name = useName(variant)
  const followLink = useFollowLink()
  const isLink = href !== undefined
  const isDisabled = disabled && !isLink
  return (
    <PressArea
      {...rest}
      {...(isLink && { role: 'link', href })}
      aria-label={label || name}
      disabled={isDisabled}
      onPress={(event) => {
        onClick?.(event)
        if (isLink) followLink(href, event)
      }}
      sx={{
        flexDirection: variant === 'arrowLeft' ? 'row-reverse' : 'row',
        alignItems: 'center',
        gap: '$px8',
        width: hug,
        maxWidth: '100%',
        borderRadius: '$px16',
        cursor: isDisabled ? 'default' : 'pointer',
      }}
    >
      {({ hovered, pressed }) => {
        const color = isDisabled ? 'grey400' : hovered || pressed ? 'grey700' : 'grey600'
        return (
          <>
            {label ? (
              <BaseText
                size="size14"
                color={isDisabled ? 'grey400' : 'grey700'}
                sx={{ flexShrink: 1, [variant === 'arrowLeft' ? 'paddingRight' : 'paddingLeft']: '$px16' }}
              >
                {label}
              </BaseText>
            ) : null}
            <Box
              sx={{
                width: 40,
                height: 40,
                flexShrink: 0,
                alignItems: 'center',
                justifyContent: 'center',
                borderWidth: 1,
                borderColor: 'grey100',
                borderRadius: '$px16',
                shadowPreset: pressed ? 'xs' : hovered ? 'md' : 'sm',
                backgroundColor: pressed ? 'grey50' : 'white',
              }}
            >
              <Icon visual={icons[variant]} size="size24" color={color} />
            </Box>
          </>
        )
      }}
    </PressArea>
  )
}
