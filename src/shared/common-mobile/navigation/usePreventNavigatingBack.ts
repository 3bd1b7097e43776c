import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { createContext, use, useCallback, useLayoutEffect } from 'react'
import { backKey } from '@/platform/backKey'
import { useLatest } from '@/foundation/hooks'

/** An iPhone hands a swipe that a page refuses to the stack around its own, which would close the whole flow. */
export const HoldFlowContext = createContext<() => () => void>(() => () => {})

/** Blocks the back gesture, Android's back key and a browser's Back, but not the app's own navigation. */
export function usePreventNavigatingBack({ customAndroidHandler }: { customAndroidHandler?(): void } = {}) {
  const navigation = useNavigation()
  const handler = useLatest(customAndroidHandler)
  const holdFlow = use(HoldFlowContext)

  useLayoutEffect(() => {
    navigation.setOptions({ gestureEnabled: false })
    return () => navigation.setOptions({ gestureEnabled: true })
  }, [navigation])

  useLayoutEffect(holdFlow, [holdFlow])

  useFocusEffect(useCallback(() => backKey.take(() => handler.current?.()), [handler]))
}
