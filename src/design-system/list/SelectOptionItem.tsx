/*
 * Draws a choice as a pressable card with a picture, words, an option and a caret. It shares
 * choiceOf and RowEnd with ListItem, so a card ending in a radio, or in a switch without a press
 * of its own, acts as that control. While progress is set the card stays in place but its press
 * does nothing.
 */
import type { ReactNode } from 'react'
import { Box } from '../box/Box'
import { Card, type CardProps } from '../card/Card'
import { Icon } from '../icon/Icon'
import { Loader } from '../loader/Loader'
import type { Color } from '../tokens/resolveColor'
import { BaseText } from '../typography/BaseText'
import { Decor, DECOR_SIZE, DisabledDecor, type DecorProps } from './Decor'
import type { ListItemOptionProps } from './ListItemOption'
import { choiceOf, isControl, RowEnd } from './RowEnd'

export interface SelectOptionItemProps extends Pick<
  CardProps,
  'onPress' | 'selected' | 'disabled' | 'sx' | 'style' | 'testID' | 'aria-label'
> {
  title: ReactNode
  subtitle?: ReactNode
  titleColor?: Color
  subtitleColor?: Color
  centeredText?: boolean
  decorProps?: DecorProps
  optionProps?: ListItemOptionProps
  /**
   * Unlike in ListItem, the caret also shows beside an option and on a disabled card, until this
   * is set.
   */
  hideCaret?: boolean
  /** A loader stands in the decor's place, and presses are ignored. */
  progress?: boolean
}

// A busy card stays a button, so that it keeps the keyboard's focus.
const ignore = () => {}

/** One choice among several, as a card. */
export function SelectOptionItem({
  title,
  subtitle,
  titleColor = 'grey800',
  subtitleColor = 'grey700',
  centeredText,
  decorProps,
  optionProps,
  hideCaret,
  progress,
  ...card
}: SelectOptionItemProps) {
  const { disabled } = card
  const choice = choiceOf(optionProps, card.onPress)
  // For a radio, choiceOf already prefers the card's press to the option's. For a switch it gives
  // one that reports the opposite value.
  const onPress = choice?.onPress ?? card.onPress
  const align = centeredText ? 'center' : undefined
  // Used only while no progress is shown. Both pictures need decorProps, and so does the loader
  // that replaces them.
  const Picture = disabled ? DisabledDecor : Decor
  // The props after the spread of card win over it. With a control that is pressed by itself, the
  // card gives up its role and stops being one accessible element, so the control inside can be
  // reached. Either the card or its option can disable the press, and a card without onPress stays
  // without one even during progress.
  return (
    <Card
      {...card}
      {...(choice ?? (isControl(optionProps) && { role: null, accessible: false }))}
      disabled={disabled || choice?.disabled}
      aria-busy={progress}
      onPress={onPress && progress ? ignore : onPress}
    >
      <Box sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px12' }}>
        {decorProps && (
          <Box sx={{ width: DECOR_SIZE, height: DECOR_SIZE, alignItems: 'center', justifyContent: 'center' }}>
            {progress ? <Loader size="md" aria-hidden /> : <Picture {...decorProps} />}
          </Box>
        )}
        <Box sx={{ flex: 1 }}>
          <BaseText weight="medium" align={align} color={disabled ? 'grey400' : titleColor}>
            {title}
          </BaseText>
          {subtitle ? (
            <BaseText size="size14" align={align} color={disabled ? 'grey400' : subtitleColor}>
              {subtitle}
            </BaseText>
          ) : null}
        </Box>
        {optionProps && (
          <RowEnd option={optionProps} {...{ title, disabled }} isMark={choice !== undefined} />
        )}
        {!hideCaret && <Icon visual="ArrowRightAlt" size="size16" color={disabled ? 'grey400' : 'grey600'} />}
      </Box>
    </Card>
  )
}
