import { useState } from 'react'
import { Platform, type TextStyle } from 'react-native'
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput'

export interface TextAreaProps extends Omit<BaseTextInputProps, 'multiline'> {
  minHeight?: number
  maxHeight?: number
}

// Phones size the box by its text, and so do most browsers. Where a height is set, an iPhone tells of no longer text,
// and a browser of no shorter one.
const ofBrowser = () =>
  CSS.supports('field-sizing', 'content') ? ({ fieldSizing: 'content' } as TextStyle) : undefined
const selfSized = Platform.OS === 'web' ? ofBrowser() : {}

/** A field of several lines that grows with its text. */
export function TextArea({ minHeight = 64, maxHeight = 180, inputStyle, ...rest }: TextAreaProps) {
  const [contentHeight, setContentHeight] = useState(0)
  const height = Math.max(Math.min(contentHeight, maxHeight), minHeight)
  return (
    <BaseTextInput
      {...rest}
      multiline
      inputStyle={[{ minHeight, maxHeight }, selfSized ?? { height }, inputStyle]}
      onContentSizeChange={(event) => {
        setContentHeight(event.nativeEvent.contentSize.height)
        rest.onContentSizeChange?.(event)
      }}
    />
  )
}
