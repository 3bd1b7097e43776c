import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { timestamp } from '@/foundation/dates'
import { useLatest } from '@/foundation/hooks'

/** Reports each visit as it ends, in seconds with their fraction. */
export function useTimeSpentOnScreen(onLeave: (seconds: number) => void) {
  const report = useLatest(onLeave)
  useFocusEffect(
    useCallback(() => {
      const start = timestamp()
      return () => report.current((timestamp() - start) / 1000)
    }, [report]),
  )
}
