import { createContext } from 'react'
import type { ModalParams } from './modalParams'

/** Which overlays the page's address names, and how to change that. Outside a provider none can open. */
export interface ModalState {
  /** A new record after each change of the address, also when it says the same. */
  params: ModalParams
  /** Entries that are undefined are taken out. */
  setParams: (changes: ModalParams) => void
  goBack: () => void
  /** Shows another page without loading anew. */
  openPath?: (path: { pathname: string; search: string; hash: string }) => void
  /** The ids of the elements that overlays are drawn into. */
  fullscreenModalId: string
  sidebarId: string
  videoContainerId: string
}

export const ModalQueryParamsContext = createContext<ModalState>({
  params: {},
  setParams() {},
  goBack() {},
  fullscreenModalId: '',
  sidebarId: '',
  videoContainerId: '',
})
