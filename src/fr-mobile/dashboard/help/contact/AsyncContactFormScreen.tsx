import { useCurrentUserId } from '@/api-sdk/core'
import { AsyncContactForm } from '@/shared/common-mobile/contact-form/AsyncContactForm'
import { useDisplayIntercomComposer } from '@/shared/common-mobile/support-chat/messenger'
import type { FrScreen } from '../../../typed'
import { CareOverloadMessageQuery } from './CareOverloadMessage'

export default function AsyncContactFormScreen({ navigation, route }: FrScreen<'AsyncContactForm'>) {
  const userId = useCurrentUserId()
  const openComposer = useDisplayIntercomComposer()
  return (
    <AsyncContactForm
      {...route.params}
      // A draft never passes from one member to the next.
      key={userId}
      user={userId ? { id: userId } : undefined}
      preventDocumentUpload={route.params?.preventDocumentUpload || !userId}
      displayIntercomChat={(initialMessage) => openComposer({ initialMessage, isLoggedOut: !userId })}
      CareOverloadMessageQuery={CareOverloadMessageQuery}
      onClose={() => navigation.goBack()}
    />
  )
}
