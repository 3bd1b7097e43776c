import { useCurrentUserId } from '@/api-sdk/core'
import { AsyncContactForm } from '@/shared/common-mobile/contact-form/AsyncContactForm'
import type { BeScreen } from '../typed'

export default function AsyncContactFormScreen({ navigation, route }: BeScreen<'AsyncContactForm'>) {
  const userId = useCurrentUserId()
  return (
    <AsyncContactForm
      user={userId ? { id: userId } : undefined}
      initialMessage={route.params?.initialMessage}
      careContext={route.params?.careContext ?? {}}
      preventDocumentUpload
      onClose={() => navigation.goBack()}
    />
  )
}
