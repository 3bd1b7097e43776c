/*
 * Draws a row of picture, words and an optional end, and decides what in it can be pressed.
 * choiceOf first tells whether the row as a whole acts as a radio or switch. From that, the press
 * and the variant follow three shapes: a plain View, a press area with a separate control beside
 * it, or one press area around everything. RowStart draws the picture and words and, with large
 * letters, also takes the end below them.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { Interaction } from '../box/sx'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import type { Color } from '../tokens/resolveColor'
import { BaseText } from '../typography/BaseText'
import { useHasLargeLetters } from '../typography/useHasLargeLetters'
import { Decor, DECOR_SIZE, DisabledDecor, type DecorProps } from './Decor'
import type { ListItemOptionProps } from './ListItemOption'
import { choiceOf, isControl, isWords, RowEnd } from './RowEnd'

const looks = {
  default: { title: 'grey900', subtitle: 'grey700', caret: 'grey500' },
  action: { title: 'action500', subtitle: 'grey700', caret: 'action500' },
  disabled: { title: 'grey400', subtitle: 'grey400', caret: 'grey400' },
  negative: { title: 'negative700', subtitle: 'grey700', caret: 'negative700' },
} as const

type AreaProps = Pick<PressAreaProps, 'testID' | 'aria-label' | 'aria-expanded' | 'aria-checked' | 'role'>

export interface ListItemProps extends Pick<PressAreaProps, 'onPress' | 'onLongPress'>, AreaProps {
  /** Words, plain or rich. Views belong in `subtitleView`. */
  title?: ReactNode
  subtitle?: ReactNode
  subtitle2?: ReactNode
  subtitleColor?: Color
  /** In place of `subtitle`. */
  subtitleView?: ReactNode
  decorProps?: DecorProps
  optionProps?: ListItemOptionProps
  /** A row that is pressed ends in a caret, unless it has an option. */
  hideCaret?: boolean
  /** A disabled row ignores presses; the links in it stay live. */
  variant?: keyof typeof looks
  /** "md" stands closer than the usual row. */
  size?: 'md'
  style?: StyleProp<ViewStyle>
}

/**
 * The hook for large letters must stay above the early returns, so that it runs on each render
 * whichever shape is chosen.
 */
export function ListItem(props: ListItemProps) {
  const { title, optionProps, onPress, hideCaret, variant = 'default', size, style, testID } = props
  const disabled = variant === 'disabled'
  // When set, it supplies the role, the checked state and the press of the whole row.
  const choice = choiceOf(optionProps, onPress)
  const caret =
    onPress && !hideCaret && !disabled && ({ type: 'caret', variant: looks[variant].caret } as const)
  // Any option takes the caret's place. Without one, a row with onPress ends in a caret, but the
  // same row with hideCaret or the disabled variant ends in nothing.
  const option = optionProps ?? caret

  // Beside an amount or a tag, large letters would leave the title a few to a line.
  const isStacked = useHasLargeLetters() && isWords(optionProps)
  // As a mark, a radio or switch is only drawn; the row around it carries the role and the press.
  const drawn = option && <RowEnd {...{ option, title, disabled, isStacked }} isMark={choice !== undefined} />
  const start = <RowStart {...props} below={isStacked && drawn} />
  const end = !isStacked && drawn
  const spacing = size === 'md' ? styles.close : styles.usual

  // A disabled row without a choice becomes a View, so it is no button and links inside it still
  // work. A disabled radio or switch row goes on to the press area instead, where it keeps its
  // role and checked state and is locked.
  if (!choice && (!onPress || disabled)) {
    return (
      <View testID={testID} aria-disabled={disabled || undefined} style={[styles.row, spacing, style]}>
        {start}
        {end}
      </View>
    )
  }

  // Order matters here: choice replaces the role, checked state and press given above it. The last
  // spread adds disabled only when the row is disabled; writing false there would unlock a row
  // whose switch is disabled by its own option.
  const area: PressAreaProps = {
    testID,
    onPress,
    onLongPress: props.onLongPress,
    role: props.role,
    'aria-label': props['aria-label'],
    'aria-checked': props['aria-checked'],
    'aria-expanded': props['aria-expanded'],
    ...choice,
    ...(disabled && { disabled }),
  }
  // Controls don't nest: one that is pressed by itself stands beside the area that the row's press covers.
  if (!choice && isControl(optionProps)) {
    // The caller's style goes on the outer row, while the spacing goes inside the press area, so
    // the padding around the words is pressable too. Only the words and picture dim on a press,
    // not the control.
    return (
      <View style={[styles.row, style]}>
        <PressArea {...area} style={pressable(spacing, styles.fill)}>
          {start}
        </PressArea>
        {end}
      </View>
    )
  }
  return (
    <PressArea {...area} style={pressable(spacing, style)}>
      {start}
      {end}
    </PressArea>
  )
}

/**
 * Builds the style callback of a press area. The pressed style comes last, so its opacity wins
 * over one in the caller's style.
 */
function pressable(...own: StyleProp<ViewStyle>[]) {
  return ({ pressed }: Interaction) => [styles.row, own, pressed && styles.pressed]
}

function RowStart({
  title,
  subtitle,
  subtitle2,
  subtitleColor,
  subtitleView,
  decorProps,
  variant = 'default',
  below,
}: ListItemProps & { below: ReactNode }) {
  const look = looks[variant]
  const disabled = variant === 'disabled'
  // A disabled row ignores subtitleColor: with 'positive' given, the words are still grey400.
  // Empty words give no line at all.
  const secondLine = (words: ReactNode) =>
    words ? (
      <BaseText size="size14" color={(!disabled && subtitleColor) || look.subtitle}>
        {words}
      </BaseText>
    ) : null
  // A subtitleView replaces the subtitle but not subtitle2, which still follows it.
  return (
    <>
      {decorProps && (
        <View style={styles.decor}>
          {disabled ? <DisabledDecor {...decorProps} /> : <Decor {...tinted(decorProps, variant)} />}
        </View>
      )}
      <View style={styles.fill}>
        {title ? (
          <BaseText weight="medium" color={look.title}>
            {title}
          </BaseText>
        ) : null}
        {subtitleView || secondLine(subtitle)}
        {secondLine(subtitle2)}
        {below}
      </View>
    </>
  )
}

/** An icon without a colour of its own takes that of a coloured title. */
function tinted(decor: DecorProps, variant: keyof typeof looks): DecorProps {
  // Disabled rows never come here, as DisabledDecor draws their picture. With variant 'action', an
  // icon without a variant gets action500, and one that has its own keeps it.
  if (decor.type !== 'icon' || variant === 'default') return decor
  return { ...decor, variant: decor.variant ?? looks[variant].title }
}

/**
 * The decor width is a minimum: a smaller emoji still fills 40, so titles line up from row to row,
 * while a wider custom picture can grow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  usual: { minHeight: 68, paddingVertical: 12 },
  close: { minHeight: 56, paddingVertical: 8 },
  pressed: { opacity: 0.6 },
  decor: { minWidth: DECOR_SIZE, alignItems: 'flex-start' },
  fill: { flex: 1 },
})
