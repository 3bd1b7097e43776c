import { use } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { ModalQueryParamsContext } from '../overlay/ModalQueryParamsContext'

/** A click on a link to a page of ours goes by the page's router. Any other, as for a new tab, is the browser's. */
export function useFollowLink() {
  const { openPath } = use(ModalQueryParamsContext)
  return (href: string, event: GestureResponderEvent) => {
    const { ctrlKey, metaKey, shiftKey } = event.nativeEvent as unknown as MouseEvent
    const url = new URL(href, location.href)
    if (!openPath || event.defaultPrevented || ctrlKey || metaKey || shiftKey) return
    if (url.origin !== location.origin) return
    event.preventDefault()
    openPath(url)
  }
}
