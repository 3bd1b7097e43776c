import type { CSSProperties } from 'react'
import { Box } from '../box/Box'
import type { SelectPickerProps } from './SelectPicker'

const unseen: CSSProperties = { position: 'absolute', inset: 0, width: '100%', opacity: 0, fontSize: 16 }

/** The browser's own select lies unseen over the drawing, and brings its list, its keys and its voice. */
export function SelectPicker({ ref, ...props }: SelectPickerProps) {
  const { selection, labels, disabled, autoFocus, onFocusChange } = props
  const { accessibilityHint: _, ...description } = props.description
  return (
    <Box sx={{ flex: 1, justifyContent: 'center' }}>
      {props.children}
      <select
        {...{ ...description, disabled, autoFocus, ref }}
        data-testid={props.testID}
        style={{ ...unseen, height: '100%', cursor: disabled ? 'default' : 'pointer' }}
        value={selection.index}
        // Not on focus: passing through with the Tab key must choose nothing.
        onMouseDown={selection.open}
        onChange={({ target }) => selection.choose(Number(target.value))}
        onFocus={() => onFocusChange(true)}
        onBlur={() => {
          onFocusChange(false)
          selection.close()
        }}
      >
        {selection.index < 0 && (
          <option value={-1} disabled>
            {props.valueText}
          </option>
        )}
        {labels.map((label, index) => (
          <option key={index} value={index}>
            {label}
          </option>
        ))}
      </select>
    </Box>
  )
}
