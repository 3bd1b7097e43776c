/*
 * Draws a radio as a native input, itself without looks, stretched over a drawn mark, with a label
 * tied to it by id. The browser keeps the group, the keyboard and the focus, while the mark only
 * mirrors the state. A given `checked` decides; without it, the state is read back from the input
 * after each change in the document.
 */
import { useEffect, useRef, useState, type ComponentPropsWithoutRef, type ReactNode } from 'react'
import { Box } from '../../box/Box'
import { InputLabelNext } from '../../fields-next/inputTexts'
import { RadioMark } from '../../selection/marks'
import { useIsCondensed } from '../../theme/useIsCondensed'
import { colors } from '../../tokens/colors'
import { BaseText } from '../../typography/BaseText'

export interface RadioInputProps extends Omit<ComponentPropsWithoutRef<'input'>, 'type' | 'id' | 'style'> {
  label?: ReactNode
  subLabel?: ReactNode
}

/**
 * Shared by the whole module, so that each radio gets an id of its own for its label to point at.
 */
let count = 0

/** A page's own radio, which knows the others of its `name` and their keys, under the mark of the app's. */
export function RadioInput({ label, subLabel, checked, ...input }: RadioInputProps) {
  const [id] = useState(() => `radio-button-${(count += 1)}`)
  const element = useRef<HTMLInputElement>(null)
  // Only the starting value: later ones are read from the input. The mark ignores it while
  // `checked` is given.
  const [isChosen, setChosen] = useState(!!input.defaultChecked)
  const isCondensed = useIsCondensed()

  // A radio isn't told when another takes its place.
  useEffect(() => {
    // The event of the newly chosen radio bubbles up to the document, where every mounted radio
    // reads its own input again.
    const read = () => setChosen(!!element.current?.checked)
    document.addEventListener('change', read)
    return () => document.removeEventListener('change', read)
  }, [])

  return (
    <Box sx={{ flexDirection: 'row', gap: '$px12' }}>
      <Box sx={{ alignSelf: 'flex-start', marginTop: '$px2' }}>
        <RadioMark
          checked={checked ?? isChosen}
          disabled={input.disabled}
          sx={isCondensed ? { scale: 0.6, margin: -4 } : undefined}
        />
        <input {...input} ref={element} type="radio" id={id} checked={checked} style={overMark} />
      </Box>
      <InputLabelNext
        htmlFor={id}
        color={input.disabled ? 'grey500' : '$heading'}
        size={isCondensed ? '$text200' : '$text300'}
        sx={{ flexShrink: 1 }}
      >
        {label}
        {subLabel ? (
          <BaseText size={isCondensed ? 'size12' : 'size14'} weight="regular" color="grey700">
            {'\n'}
            {subLabel}
          </BaseText>
        ) : null}
      </InputLabelNext>
    </Box>
  )
}

/**
 * Lies over the mark, so that a press there lands on the native control.
 */
const overMark = {
  appearance: 'none',
  position: 'absolute',
  inset: 0,
  margin: 0,
  borderRadius: 12,
  outlineColor: colors.action500,
  cursor: 'inherit',
} as const
