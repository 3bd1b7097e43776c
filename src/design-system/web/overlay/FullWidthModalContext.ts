import { createContext, use, type RefObject } from 'react'
import type { View } from 'react-native'

/** What the content of a full-width modal knows of it. */
export const FullWidthModalContext = createContext<{
  /** The panel, which scrolls. */
  modalElementRef: RefObject<View | null>
  isRenderedInModal: boolean
  /** Is added wherever the panel scrolls to. */
  offset: number
}>({ modalElementRef: { current: null }, isRenderedInModal: false, offset: 0 })

export const useIsRenderedInModal = () => use(FullWidthModalContext).isRenderedInModal
