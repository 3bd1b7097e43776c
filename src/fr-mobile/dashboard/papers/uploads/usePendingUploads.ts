import { NavigationContext } from '@react-navigation/native'
import { use, useLayoutEffect } from 'react'
import { shallowEqual } from 'react-redux'
import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { appState } from '@/platform/appState'
import { removeLeftoverCopies } from '@/shared/common-mobile/uploads/copies'
import { useAppSelector, useTypedDispatch } from '../../../store/hooks'
import { selectPendingUploads, UploadStatuses } from './fileUploads'
import { timeoutStaleUploadsAction, type Operation } from './sending'
import { settleUploadsAction } from './settling'

const removeLeftoversAction: Operation<Promise<void>> = (_, getState) =>
  removeLeftoverCopies(
    getState().fileUploads.flatMap(({ status, fileUri }) =>
      status === UploadStatuses.Succeed ? [] : fileUri,
    ),
  )

/**
 * The claim documents that are on their way or not sent. No row looks busy for a request that is gone, and none
 * stays beside its own document.
 */
export function usePendingUploads() {
  const dispatch = useTypedDispatch()
  const sdk = useApiSdk()
  const navigation = use(NavigationContext)
  const documents = useVisibleInsuranceDocumentsQuery(useCurrentUserId()).data

  useLayoutEffect(() => {
    function sweep() {
      dispatch(timeoutStaleUploadsAction())
      void dispatch(settleUploadsAction(createTools(sdk)))
    }
    sweep()
    void dispatch(removeLeftoversAction)
    const stops = [appState.onReturn(sweep), navigation?.addListener('focus', sweep)]
    return () => stops.forEach((stop) => stop?.())
  }, [dispatch, sdk, navigation, documents])

  return useAppSelector(selectPendingUploads, shallowEqual)
}
