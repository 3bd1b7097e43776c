import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useGetUserTransactions } from '@/api-sdk/es/transactions'
import { appState } from '@/platform/appState'
import { transactionWindow } from './transactions'

export function useTransactions(options?: { enabled?: boolean }) {
  const [now, setNow] = useState(Date.now)
  // An app can stay open into a new month. Within one month, the window and its key stay the same.
  useFocusEffect(
    useCallback(() => {
      const readClock = () => setNow(Date.now())
      readClock()
      return appState.onReturn(readClock)
    }, []),
  )
  return useGetUserTransactions(transactionWindow(now), options)
}
