import { useGetReimbursementRequest } from '@/api-sdk/be/reimbursementRequests'
import { showToast } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import { useT, type BeScreen } from '../../../typed'
import { UnblockRequestForm } from './UnblockRequestForm'

export default function UnblockReimbursementRequestScreen({
  navigation,
  route,
}: BeScreen<'UnblockReimbursementRequest'>) {
  const t = useT()
  const close = useCloseScreen()
  const { data: request, error, refetch } = useGetReimbursementRequest(route.params.reimbursementRequestId)

  function onUnblocked() {
    if (navigation.isFocused()) return navigation.replace('UnblockedReimbursementRequestSuccess')
    // The member has gone elsewhere in the meantime, and stays there.
    close()
    showToast({ message: t('app:reimbursementRequests.unblockRequest.successScreen.title') })
  }

  if (request) return <UnblockRequestForm request={request} onUnblocked={onUnblocked} />
  if (error) return <BeErrorScreen error={error} onPress={refetch} showLogoutButton={false} />
  return <LoadingScreenContainer />
}
