import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react'
import { Box, type BoxProps } from '../box/Box'
import { HStack, VStack } from '../box/stacks'
import { ClosingCross } from '../icon/ClosingCross'
import { Icon, type IconProps } from '../icon/Icon'
import { lookUp } from '../pictures/lookUp'
import type { ColorName, Monochrome } from '../tokens/colors'
import { Announcement } from '../typography/Announcement'
import { hasBareText } from '../typography/children'
import type { TextNextProps } from '../typography/TextNext'
import { ParagraphNext } from '../typography/textsNext'
import { tintOf } from './tint'

type VariantIconProps = Omit<IconProps, 'visual'>

const variantIcon = (visual: IconProps['visual'], variant: ColorName) =>
  function VariantIcon(props: VariantIconProps) {
    return <Icon visual={visual} variant={variant} {...props} />
  }

export const variantIcons = {
  informative: variantIcon('RoundedInfo', 'grey700'),
  pink: variantIcon('RoundedInfo', 'pink700'),
  positive: variantIcon('RoundedCheck', 'positive700'),
  warning: variantIcon('TriangularExclamationMark', 'warning700'),
  negative: variantIcon('RoundedExclamationMark', 'negative700'),
}

export interface AlertProps extends Pick<BoxProps, 'sx' | 'style' | 'testID' | 'children'> {
  /** The tint and its icon. */
  variant?: Monochrome
  /** The tint alone. Holds over `variant`. */
  color?: Monochrome
  /** Darker orange, pink and blue for the icon. */
  highContrast?: boolean
  title?: ReactNode
  description?: ReactNode
  /** `null` hides the variant's. */
  icon?: ReactElement<VariantIconProps> | null
  /** It answers a press, so a screen reader says it at once, as it does a negative one. Any other waits to be read. */
  isAnswer?: boolean
  onClose?: () => void
}

function AlertIcon({ icon, variant, color, highContrast }: AlertProps) {
  if (icon === null) return null
  if (isValidElement(icon)) {
    const { iconColor } = tintOf(color ?? variant ?? 'grey', highContrast)
    return cloneElement(icon, { size: icon.props.size ?? 'size24', variant: icon.props.variant ?? iconColor })
  }
  const draw = variant && lookUp(variantIcons, variant)
  return draw?.(highContrast && variant ? { color: tintOf(variant, true).titleColor } : {})
}

// The tint stays light in the dark theme, so the words can't follow the theme's paragraph colour.
const Words = (props: TextNextProps) =>
  hasBareText(props.children) ? <ParagraphNext color="$grey800" {...props} /> : props.children

export function Alert(props: AlertProps) {
  const { variant, color, title, description, onClose, sx, style, testID, children } = props
  const { isAnswer = variant === 'negative' } = props
  const { backgroundColor } = tintOf(color ?? variant ?? 'grey')
  return (
    <Box
      role={isAnswer ? 'alert' : undefined}
      testID={testID}
      style={style}
      sx={{ ...sx, padding: '$px16', gap: '$px16', borderRadius: '$px12', backgroundColor, flexShrink: 1 }}
    >
      {isAnswer && <Announcement>{title || description || children}</Announcement>}
      <HStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
        <AlertIcon {...props} />
        <VStack gap="$px4" sx={{ flex: 1 }}>
          <HStack gap="$px4" sx={{ alignItems: 'flex-start' }}>
            <Box sx={{ flex: 1 }}>
              {title ? (
                <Words weight="medium" color="$grey900" size="$text300">
                  {title}
                </Words>
              ) : (
                <Words>{description || children}</Words>
              )}
            </Box>
            {onClose && <ClosingCross color="grey600" onPress={onClose} />}
          </HStack>
          {title && description ? <Words>{description}</Words> : null}
        </VStack>
      </HStack>
      {children && (title || description) ? (
        <Box>
          <Words>{children}</Words>
        </Box>
      ) : null}
    </Box>
  )
}
