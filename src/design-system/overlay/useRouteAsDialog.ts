import { useEffect, type RefObject } from 'react'
import type { View } from 'react-native'
import { backKey } from '@/platform/backKey'
import { useLatest } from '@/foundation/hooks'

export type UseRouteAsDialog = (
  dialog: RefObject<View | null>,
  isInFront: boolean,
  onClose: () => void,
) => void

/** Android's back key closes the sheet by `onClose`, and doesn't reach the navigator. */
export const useRouteAsDialog: UseRouteAsDialog = (_dialog, isInFront, onClose) => {
  const close = useLatest(onClose)
  useEffect(() => (isInFront ? backKey.take(() => close.current()) : undefined), [isInFront, close])
}
