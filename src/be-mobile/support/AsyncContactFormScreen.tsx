import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { useCurrentUserId } from '@/api-sdk/core'
import { AsyncContactForm } from '@/shared/common-mobile/contact-form/AsyncContactForm'
import type { BeScreen } from '../typed'

export default function AsyncContactFormScreen({ navigation, route }: BeScreen<'AsyncContactForm'>) {
  const userId = useCurrentUserId()
  const email = useCurrentUserQuery().data?.email
  return (
    <AsyncContactForm
      user={userId ? { id: userId, email } : undefined}
      initialMessage={route.params?.initialMessage}
      careContext={route.params?.careContext ?? {}}
      preventDocumentUpload
      onClose={() => navigation.goBack()}
    />
  )
}
