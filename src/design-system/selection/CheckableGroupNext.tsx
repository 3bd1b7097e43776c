/*
 * Lays out a group of choices: the label and the help on top, the children in a box of their own,
 * the error last. `useFieldTexts` gives the ids of the texts and the `ties` that go on the box
 * around the children. It keeps no state, and what it doesn't use itself, such as a role or a key
 * handler, passes through to that box.
 */
import { Box, type BoxProps } from '../box/Box'
import { VStack } from '../box/stacks'
import { ErrorBlock, InputHelpTextNext, InputLabelNext } from '../fields-next/inputTexts'
import { useFieldTexts, type NextFieldProps } from '../fields-next/useFieldTexts'
import { useIsCondensed } from '../theme/useIsCondensed'

export interface CheckableGroupNextProps
  extends NextFieldProps, Pick<BoxProps, 'children' | 'aria-label' | 'testID'> {
  orientation?: 'vertical' | 'horizontal'
}

/** The label, the help, the layout and the error that checkboxes and radios share as a group. */
export function CheckableGroupNext(props: CheckableGroupNextProps & BoxProps) {
  const { label, helpText, error, required, orientation, ...group } = props
  // An id also tells whether its text is drawn. With neither `labelId` nor `helpId` the upper box
  // goes too, so the stack leaves no gap for it.
  const { labelId, errorId, helpId, ties } = useFieldTexts(props)
  const isCondensed = useIsCondensed()
  const gap = isCondensed ? '$px8' : '$px12'
  return (
    <VStack gap={gap}>
      {(labelId || helpId) && (
        <Box>
          {labelId && (
            <InputLabelNext id={labelId} required={required}>
              {label}
            </InputLabelNext>
          )}
          {helpId && <InputHelpTextNext id={helpId}>{helpText}</InputHelpTextNext>}
        </Box>
      )}
      <Box
        {...ties}
        {...group}
        sx={{
          ...(orientation === 'horizontal' && { flexDirection: 'row', flexWrap: 'wrap' }),
          columnGap: isCondensed ? '$px16' : '$px24',
          rowGap: gap,
        }}
      />
      {errorId && <ErrorBlock id={errorId}>{error}</ErrorBlock>}
    </VStack>
  )
}
