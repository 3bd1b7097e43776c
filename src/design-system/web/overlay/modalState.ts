/*
 * Reads and changes the overlays' entries in the page's address through one shared context.
 * Showing sets a name, and hiding sets undefined, which takes the entry out. The setters read that
 * context too, so a component that only opens an overlay still renders again when the address
 * changes.
 */
import { use } from 'react'
import { ModalQueryParamsContext } from './ModalQueryParamsContext'

export const useModalQueryParams = () => use(ModalQueryParamsContext).params
export const useSetModalQueryParams = () => use(ModalQueryParamsContext).setParams

export function useShowFullWidthModal() {
  const set = useSetModalQueryParams()
  return (name: string) => set({ modal: name })
}

export function useHideFullWidthModal() {
  const set = useSetModalQueryParams()
  return () => set({ modal: undefined })
}

export function useShowSidebar() {
  const set = useSetModalQueryParams()
  return (name: string) => set({ sidebar: name })
}

export function useHideSidebar() {
  const set = useSetModalQueryParams()
  return () => set({ sidebar: undefined })
}

export const useCurrentFullWidthModalName = () => useModalQueryParams().modal
export const useCurrentSidebarName = () => useModalQueryParams().sidebar
/**
 * True for whatever name the address holds, also when no overlay on the page has it.
 */
export const useFullscreenModalIsVisible = () => useCurrentFullWidthModalName() !== undefined
export const useSidebarModalIsVisible = () => useCurrentSidebarName() !== undefined
