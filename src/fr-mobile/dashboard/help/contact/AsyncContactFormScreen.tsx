import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { AsyncContactForm } from '@/shared/common-mobile/contact-form/AsyncContactForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useDisplayIntercomComposer } from '@/shared/common-mobile/support-chat/messenger'
import type { FrScreen } from '../../../typed'
import { CareOverloadMessageQuery } from './CareOverloadMessage'

export default function AsyncContactFormScreen({ route }: FrScreen<'AsyncContactForm'>) {
  const userId = useCurrentUserId()
  const email = useCurrentUserQuery().data?.email
  const close = useCloseScreen()
  const openComposer = useDisplayIntercomComposer()
  return (
    <AsyncContactForm
      {...route.params}
      // A draft never passes from one member to the next.
      key={userId}
      user={userId ? { id: userId, email } : undefined}
      preventDocumentUpload={route.params?.preventDocumentUpload || !userId}
      displayIntercomChat={(initialMessage) => openComposer({ initialMessage, isLoggedOut: !userId })}
      Notice={CareOverloadMessageQuery}
      onClose={close}
    />
  )
}
