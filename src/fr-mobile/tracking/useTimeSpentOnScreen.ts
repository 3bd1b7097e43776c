import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useLatest } from '@/foundation/hooks'

/** Reports each visit as it ends, in seconds with their fraction. */
export function useTimeSpentOnScreen(onLeave: (seconds: number) => void) {
  const report = useLatest(onLeave)
  useFocusEffect(
    useCallback(() => {
      const start = Date.now()
      return () => report.current((Date.now() - start) / 1000)
    }, [report]),
  )
}
