import { useState } from 'react'
import { Platform, type TextStyle } from 'react-native'
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput'

export interface TextAreaProps extends Omit<BaseTextInputProps, 'multiline'> {
  minHeight?: number
  maxHeight?: number
}

// A browser never reports content that is smaller than its box, but most can size the box themselves.
const sizesItself = Platform.OS === 'web' && CSS.supports('field-sizing', 'content')
const selfSized = { fieldSizing: 'content' } as TextStyle

/** A field of several lines that grows with its text. */
export function TextArea({ minHeight = 64, maxHeight = 180, inputStyle, ...rest }: TextAreaProps) {
  const [contentHeight, setContentHeight] = useState(0)
  const height = Math.max(Math.min(contentHeight, maxHeight), minHeight)
  return (
    <BaseTextInput
      {...rest}
      multiline
      inputStyle={[{ minHeight, maxHeight }, sizesItself ? selfSized : { height }, inputStyle]}
      onContentSizeChange={(event) => {
        // iOS leaves the padding out.
        setContentHeight(event.nativeEvent.contentSize.height + (Platform.OS === 'ios' ? 24 : 0))
        rest.onContentSizeChange?.(event)
      }}
    />
  )
}
