import { useEffect, type RefObject } from 'react'
import { BackHandler, type View } from 'react-native'
import { useLatest } from '@/foundation/hooks'

export type UseRouteAsDialog = (
  dialog: RefObject<View | null>,
  isInFront: boolean,
  onClose: () => void,
) => void

/** Android's back key closes the sheet by `onClose`, and doesn't reach the navigator. */
export const useRouteAsDialog: UseRouteAsDialog = (_dialog, isInFront, onClose) => {
  const close = useLatest(onClose)
  useEffect(() => {
    if (!isInFront) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      close.current()
      return true
    })
    return () => listener.remove()
  }, [isInFront, close])
}
