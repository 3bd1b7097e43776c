import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { useLayoutEffect } from 'react'
import { useDispatch } from 'react-redux'
import { useApiSdk } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { appState } from '@/platform/appState'
import { useOnFocus } from '../../../navigation/useOnFocus'
import type { Attempt } from './attempts'
import type { Queue } from './createQueue'
import type { WithAttempts } from './rules'

/**
 * For a screen that shows what waits: no row looks busy for a request that is gone, and none stays beside what it has
 * become. It checks at first, on every return, and whenever `onFile`, the server's own list, has changed.
 */
export function useSettling<Entry extends Attempt>(
  { timeOutStale, settle }: Pick<Queue<Entry>, 'timeOutStale' | 'settle'>,
  onFile: unknown,
) {
  const dispatch = useDispatch<ThunkDispatch<WithAttempts<Entry>, unknown, UnknownAction>>()
  const sdk = useApiSdk()
  const onFocus = useOnFocus()

  useLayoutEffect(() => {
    function check() {
      dispatch(timeOutStale())
      void dispatch(settle(createTools(sdk)))
    }
    check()
    const stops = [appState.onReturn(check), onFocus(check)]
    return () => stops.forEach((stop) => stop?.())
  }, [dispatch, sdk, onFocus, timeOutStale, settle, onFile])
}
