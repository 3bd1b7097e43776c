/*
 * Draws a rounded button with a text, an emoji, an icon or a mix of them, which can also show as
 * selected. `size` picks one row of `measures`, so the height, the corners, the text and the
 * pictures change together. It doesn't remember a selection: a press hands the pill's view to
 * `onPress`, and the colours follow `selected`.
 */
import { useRef } from 'react'
import { Platform, type View } from 'react-native'
import { paddingStyle, type Padding } from '../frame/frameLayout'
import { Icon, type IconProps } from '../icon/Icon'
import { Emoji } from '../pictures/Emoji'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import { BaseText } from '../typography/BaseText'

/**
 * The keys are the values that `size` accepts, so a row added here widens the prop.
 */
const measures = {
  sm: { minHeight: 32, borderRadius: 12, text: 'size14', picture: 'size20' },
  md: { minHeight: 40, borderRadius: 16, text: 'size16', picture: 'size24' },
} as const

// Phones know no pressed state, and browsers no selected button.
const SELECTED = Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected'

export interface PillProps extends Pick<PressAreaProps, 'style' | 'testID' | 'aria-label'> {
  size?: keyof typeof measures
  /** Left out, the pill is a plain button. */
  selected?: boolean
  padding?: Padding
  /** Gets the pill's view, to measure it. */
  onPress?: (view: View | null) => void
  label?: string
  emoji?: string
  /** An icon says nothing to a screen reader: alone, it needs an `aria-label`. */
  icon?: IconProps['visual']
}

/**
 * `area` is spread after the derived name, so an `aria-label` from the caller wins over the label
 * and the emoji.
 */
export function Pill({
  size = 'sm',
  selected,
  padding = { horizontal: 4 },
  onPress,
  label,
  emoji,
  icon,
  ...area
}: PillProps) {
  const view = useRef<View>(null)
  // `shape` keeps only the height and the corners, which are styles. `text` and `picture` are
  // names of sizes and must not reach `sx`.
  const { text, picture, ...shape } = measures[size]
  return (
    <PressArea
      aria-label={label ?? emoji}
      {...{ [SELECTED]: selected }}
      {...area}
      ref={view}
      onPress={() => onPress?.(view.current)}
      sx={{
        ...shape,
        ...paddingStyle(padding),
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: '$px8',
        backgroundColor: selected ? 'action' : 'action50',
        pressStyle: !selected && { opacity: 0.5 },
      }}
    >
      {label !== undefined && (
        <BaseText
          size={text}
          weight="medium"
          color={selected ? 'white' : 'action'}
          align="center"
          sx={{ flexShrink: 1 }}
        >
          {label}
        </BaseText>
      )}
      <Emoji visual={emoji} size={picture} />
      {icon ? <Icon visual={icon} size={picture} color={selected ? 'white' : 'action300'} /> : null}
    </PressArea>
  )
}
