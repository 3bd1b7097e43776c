import type { RefObject } from 'react'
import type { TextInput } from 'react-native'
import type { BaseTextProps } from '../typography/BaseText'

// What only a page's form elements have. Phones need none of it: their text areas grow by themselves.

export interface ElementAttributes {
  title?: string
  min?: string | number
  max?: string | number
}

type Field = RefObject<TextInput | null>

export const labelFor: (controlId: string) => BaseTextProps = () => ({})
export const useElementAttributes: (field: Field, attributes: ElementAttributes) => void = () => {}
export const useAutosize: (field: Field, text: string, isOn: boolean) => void = () => {}
