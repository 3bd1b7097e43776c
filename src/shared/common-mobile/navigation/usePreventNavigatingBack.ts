import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useLayoutEffect } from 'react'
import { BackHandler, Platform } from 'react-native'
import { useLatest } from '@/foundation/hooks'

/** Blocks the back gesture and Android's back key, but not the app's own navigation. */
export function usePreventNavigatingBack({ customAndroidHandler }: { customAndroidHandler?(): void } = {}) {
  const navigation = useNavigation()
  const handler = useLatest(customAndroidHandler)

  useLayoutEffect(() => {
    navigation.setOptions({ gestureEnabled: false })
    return () => navigation.setOptions({ gestureEnabled: true })
  }, [navigation])

  useFocusEffect(
    useCallback(() => {
      if (Platform.OS !== 'android') return undefined
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        handler.current?.()
        return true
      })
      return () => subscription.remove()
    }, [handler]),
  )
}
