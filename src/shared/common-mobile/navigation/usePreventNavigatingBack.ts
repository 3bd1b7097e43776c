import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useLayoutEffect } from 'react'
import { backKey } from '@/platform/backKey'
import { useLatest } from '@/foundation/hooks'

/** Blocks the back gesture, Android's back key and a browser's Back, but not the app's own navigation. */
export function usePreventNavigatingBack({ customAndroidHandler }: { customAndroidHandler?(): void } = {}) {
  const navigation = useNavigation()
  const handler = useLatest(customAndroidHandler)

  useLayoutEffect(() => {
    navigation.setOptions({ gestureEnabled: false })
    return () => navigation.setOptions({ gestureEnabled: true })
  }, [navigation])

  useFocusEffect(useCallback(() => backKey.take(() => handler.current?.()), [handler]))
}
