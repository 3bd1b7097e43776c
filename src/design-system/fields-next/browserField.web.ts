import { useEffect, useLayoutEffect } from 'react'
import type { Role } from 'react-native'
import type * as Phone from './browserField'

const elementOf = (view: unknown) => view as HTMLElement | null

export const labelFor: typeof Phone.labelFor = (controlId) => ({
  role: 'label' as Role,
  ref: (text) => elementOf(text)?.setAttribute('for', controlId),
})

export const useElementAttributes: typeof Phone.useElementAttributes = (field, { title, min, max }) => {
  useEffect(() => {
    const element = elementOf(field.current)
    for (const [key, value] of Object.entries({ title, min, max })) {
      if (value === undefined) element?.removeAttribute(key)
      else element?.setAttribute(key, String(value))
    }
  }, [field, title, min, max])
}

export const useAutosize: typeof Phone.useAutosize = (field, text, isOn) => {
  useLayoutEffect(() => {
    const element = elementOf(field.current)
    if (!element || !isOn) return
    element.style.setProperty('min-height', '0')
    element.style.setProperty('min-height', `${element.scrollHeight}px`)
  }, [field, text, isOn])
}
