/*
 * Draws one choice: a press area with the mark and the label, and the help and the error below it.
 * The press area reports its interaction, `lookOf` turns that into styles, and the `mark` callback
 * gets them to draw with. The role, the state and the press handler come from the control that
 * uses it, so nothing here remembers whether the choice is made.
 */
import { useEffect, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'
import type { View } from 'react-native'
import { Box } from '../box/Box'
import type { Interaction, Sx } from '../box/sx'
import { InputErrorNext, InputHelpTextNext, InputLabelNext } from '../fields-next/inputTexts'
import { useFieldTexts, type NextFieldProps } from '../fields-next/useFieldTexts'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import { useIsCondensed } from '../theme/useIsCondensed'
import { colors } from '../tokens/colors'

export interface ChoiceNextProps
  extends NextFieldProps, Pick<PressAreaProps, 'disabled' | 'onFocus' | 'onBlur' | 'aria-label' | 'testID'> {
  name?: string
  autoFocus?: boolean
  ref?: Ref<View>
}

interface Props
  extends ChoiceNextProps, Pick<PressAreaProps, 'role' | 'aria-checked' | 'onPress' | 'tabIndex'> {
  /** Gets what the finger, the pointer or the focus add to a box or a ring. */
  mark: (look: Sx, isPressed: boolean) => ReactNode
  /**
   * For a mark of another width than the usual box or ring. Setting it also centres the row, which
   * otherwise aligns to the top.
   */
  markWidth?: number
  /** The label first, the mark at the far end. */
  reversed?: boolean
}

/**
 * The order sets the priority: disabled beats every interaction, and a control at rest adds
 * nothing. A chosen one gets the halo alone, since the other colours would cover its fill. Pressed
 * and not chosen, it gets the halo, a grey700 border and an indigo50 background. An `aria-checked`
 * of 'mixed' counts as chosen, as the caller turns it into a boolean.
 */
function lookOf({ pressed, hovered, focused }: Interaction, isChosen: boolean, disabled?: boolean): Sx {
  if (disabled) return { borderColor: '$grey400', backgroundColor: '$grey100' }
  if (!pressed && !hovered && !focused) return {}
  const halo = { boxShadow: `0px 0px 0px 4px ${colors.action50}` }
  if (isChosen) return halo
  return { ...halo, borderColor: pressed ? '$grey700' : '$grey600', backgroundColor: '$indigo50' }
}

// The same drawing at 16 in place of 20.
const smaller: Sx = { scale: 0.8, marginHorizontal: -2, marginVertical: -2 }

/** A mark and its label as one target, with the help or the error under the label. */
export function ChoiceNext(props: Props) {
  const { label, helpText, error, required, name, autoFocus, ref, ...control } = props
  // The caller's `aria-label` is taken out because it replaces the label as the name:
  // `aria-labelledby` is then left off, as it would win over `aria-label`.
  const { mark, markWidth, reversed, 'aria-label': ownName, ...area } = control
  const { labelId, errorId, helpId, ties } = useFieldTexts(props)
  // When condensed, `smaller` needs its margins as well as its scale, because scaling doesn't
  // change the space taken. The mark is drawn at 20 * 0.8 = 16, and 2 off each side makes its
  // place 20 - 4 = 16 too.
  const isCondensed = useIsCondensed()
  const view = useRef<View>(null)
  // The view is needed twice, here for `autoFocus` and by the caller, so the caller's `ref` is
  // handed the same one.
  useImperativeHandle(ref, () => view.current!, [])
  // `view` is filled only when the element is mounted, so the focus has to wait for an effect.
  useEffect(() => {
    if (autoFocus) view.current?.focus()
  }, [autoFocus])

  const gap = isCondensed ? 6 : 8
  // Lines the help and the error up with the label: the mark, 4 for the padding on its two sides,
  // then the gap. That is 20 + 4 + 8 = 32 as a rule, 16 + 4 + 6 = 26 condensed and 51 + 4 + 8 = 63
  // for a mark 51 wide. Reversed, the label starts at the edge, so there is no indent.
  const indent = { marginLeft: reversed ? 0 : (markWidth ?? (isCondensed ? 16 : 20)) + 4 + gap }
  return (
    <Box sx={{ maxWidth: '100%' }}>
      <PressArea
        {...area}
        {...ties}
        ref={view}
        aria-label={ownName ?? ties['aria-label']}
        aria-labelledby={ownName ? undefined : labelId}
        aria-required={required}
        aria-invalid={error ? true : undefined}
        dataSet={{ name }}
        sx={{
          flexDirection: reversed ? 'row-reverse' : 'row',
          alignItems: markWidth ? 'center' : 'flex-start',
          alignSelf: label ? 'auto' : 'flex-start',
          gap,
          cursor: area.disabled ? 'not-allowed' : 'pointer',
        }}
      >
        {(interaction) => (
          <>
            <Box sx={{ padding: '$px2' }}>
              {mark(
                {
                  ...lookOf(interaction, Boolean(area['aria-checked']), area.disabled),
                  ...(isCondensed && smaller),
                },
                interaction.pressed,
              )}
            </Box>
            {labelId && (
              <InputLabelNext
                id={labelId}
                required={required}
                size={isCondensed ? '$text200' : '$text300'}
                weight="regular"
                color={area.disabled ? '$grey400' : '$heading'}
                sx={{ flexGrow: 1, flexShrink: 1 }}
              >
                {label}
              </InputLabelNext>
            )}
          </>
        )}
      </PressArea>
      {helpId && (
        <InputHelpTextNext id={helpId} sx={indent}>
          {helpText}
        </InputHelpTextNext>
      )}
      {errorId && (
        <InputErrorNext id={errorId} sx={indent}>
          {error}
        </InputErrorNext>
      )}
    </Box>
  )
}
