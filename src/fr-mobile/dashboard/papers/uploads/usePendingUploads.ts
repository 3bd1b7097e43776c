import { shallowEqual } from 'react-redux'
import { useCurrentUserId } from '@/api-sdk/core'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { useSettling } from '@/shared/common-mobile/papers/sending/queue/useSettling'
import { useAppSelector } from '../../../store/hooks'
import { selectPendingUploads } from './fileUploads'
import { queue } from './queue'

/** The claim documents that are on their way or not sent. */
export function usePendingUploads() {
  useSettling(queue, useVisibleInsuranceDocumentsQuery(useCurrentUserId()).data)
  return useAppSelector(selectPendingUploads, shallowEqual)
}
