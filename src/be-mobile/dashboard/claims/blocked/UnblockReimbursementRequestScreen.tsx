import { useState } from 'react'
import { isSameId } from '@/api-sdk/core'
import { useGetReimbursementRequest, useReimbursementRequestsQuery } from '@/api-sdk/be/reimbursementRequests'
import { showToast } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import { useT, type BeScreen } from '../../../typed'
import type { Completion } from '../../documents/queue/useUploadSlots'
import { SettledRequest } from './SettledRequest'
import { UnblockRequestForm, type Additions } from './UnblockRequestForm'

export default function UnblockReimbursementRequestScreen({
  navigation,
  route,
}: BeScreen<'UnblockReimbursementRequest'>) {
  const t = useT()
  const close = useCloseScreen()
  const { reimbursementRequestId } = route.params
  const { data: request, error, refetch } = useGetReimbursementRequest(reimbursementRequestId)

  const blocked = useReimbursementRequestsQuery(undefined, { refetchOnMount: 'always' })
  const isBlocked = blocked.data?.some(({ id }) => isSameId(id, reimbursementRequestId))
  // Sending takes the request off that list, so the form stays once it is open.
  const [form, setForm] = useState<'open' | Additions>()
  if (!form && (isBlocked || blocked.error)) setForm('open')

  function onCompleted(completion: Completion, additions: Additions) {
    const isSettled = completion === 'settled'
    if (navigation.isFocused())
      return isSettled ? setForm(additions) : navigation.replace('UnblockedReimbursementRequestSuccess')
    // The member has gone elsewhere in the meantime, and stays there.
    close()
    const outcome = isSettled
      ? 'app:uploadSlot.settled'
      : 'app:reimbursementRequests.unblockRequest.successScreen.title'
    showToast({ message: t(outcome) })
  }

  if (request && form === 'open') return <UnblockRequestForm request={request} onCompleted={onCompleted} />
  // The insurer has decided in the meantime, or long ago, when an old message leads here.
  if (form && form !== 'open') return <SettledRequest {...form} />
  if (request && blocked.isFetchedAfterMount && isBlocked === false) return <SettledRequest />
  if (error) return <BeErrorScreen error={error} onPress={refetch} showLogoutButton={false} />
  return <LoadingScreenContainer />
}
