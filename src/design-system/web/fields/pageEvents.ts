import type { ChangeEvent, KeyboardEvent } from 'react'
import type { BaseInputNextProps } from '../../fields-next/BaseInputNext'

export interface PageEvents {
  onChange?: (event: ChangeEvent<HTMLInputElement>) => void
  onKeyDown?: (event: KeyboardEvent<HTMLInputElement>) => void
}

/** In a browser a text field hands on the page's own events, whatever their types say. */
export const asFieldEvents = ({
  onChange,
  onKeyDown,
}: PageEvents): Pick<BaseInputNextProps, 'onChange' | 'onKeyPress'> => ({
  onChange: (_text, event) => onChange?.(event as unknown as ChangeEvent<HTMLInputElement>),
  onKeyPress: onKeyDown as unknown as BaseInputNextProps['onKeyPress'],
})
