import { NavigationContext } from '@react-navigation/native'
import { use, useLayoutEffect } from 'react'
import { shallowEqual } from 'react-redux'
import { appState } from '@/platform/appState'
import { removeLeftoverCopies } from '@/shared/common-mobile/uploads/copies'
import { useAppSelector, useTypedDispatch } from '../../../store/hooks'
import { selectPendingUploads, UploadStatuses } from './fileUploads'
import { timeoutStaleUploadsAction, type Operation } from './sending'

const removeLeftoversAction: Operation<Promise<void>> = (_, getState) =>
  removeLeftoverCopies(
    getState().fileUploads.flatMap(({ status, fileUri }) =>
      status === UploadStatuses.Succeed ? [] : fileUri,
    ),
  )

/** The claim documents that are on their way or not sent. No row looks busy for a request that is gone. */
export function usePendingUploads() {
  const dispatch = useTypedDispatch()
  const navigation = use(NavigationContext)

  useLayoutEffect(() => {
    const sweep = () => dispatch(timeoutStaleUploadsAction())
    sweep()
    void dispatch(removeLeftoversAction)
    const stops = [appState.onReturn(sweep), navigation?.addListener('focus', sweep)]
    return () => stops.forEach((stop) => stop?.())
  }, [dispatch, navigation])

  return useAppSelector(selectPendingUploads, shallowEqual)
}
