import { useEffect, useEffectEvent, useState } from 'react'
import { useUserDocumentsQuery } from '@/api-sdk/be/documents'
import { isSameId } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { Logger } from '@/foundation/logger'
import { BeErrorScreen } from '../../screens/BeErrorScreen'
import { useT, type BeScreen } from '../../typed'
import { FileUploadDetails } from './queue/FileUploadDetails'
import { useFileUploadSelector, useStillBlocked, type BlockedRequest } from './queue/pendingUploads'
import { UserDocumentDetails } from './UserDocumentDetails'

export default function UserDocumentDetailsScreen({ navigation, route }: BeScreen<'UserDocumentDetails'>) {
  const { documentId } = route.params
  const t = useT()
  const close = useCloseScreen()
  const upload = useFileUploadSelector(documentId)
  const blocked = useStillBlocked(upload?.completes)
  const [isDismissed, setIsDismissed] = useState(false)
  // A link may name a document that is newer than the cached list.
  const list = useUserDocumentsQuery({ refetchOnMount: 'always' })
  const document = list.data?.find(({ id }) => isSameId(id, upload?.documentId ?? documentId))
  const isUnknown =
    !document && !upload && !isDismissed && list.isFetchedAfterMount && list.isSuccess && !list.isFetching

  const leave = useEffectEvent(() => {
    Logger.info('No such document: going back', { documentId })
    showToast({ variant: 'negative', message: t('app:userDocument.notFound') })
    close()
  })
  useEffect(() => {
    if (isUnknown) leave()
  }, [isUnknown])

  function onDismissed() {
    setIsDismissed(true)
    close()
  }

  /** In place of this page, whose upload goes once the request is complete. One that is open below keeps what was typed. */
  const openRequest = ({ kind, id }: BlockedRequest) =>
    kind === 'stay'
      ? navigation.popTo('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: id })
      : navigation.popTo('UnblockReimbursementRequest', { reimbursementRequestId: id })
  const onOpenRequest = blocked && (() => openRequest(blocked))

  if (isDismissed) return null
  if (document) return <UserDocumentDetails {...{ document, onOpenRequest }} />
  if (upload) return <FileUploadDetails {...{ upload, onOpenRequest, onDismissed }} />
  if (list.isError)
    return <BeErrorScreen error={list.error} onPress={list.refetch} showLogoutButton={false} />
  return <LoadingScreenContainer />
}
