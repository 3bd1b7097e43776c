import type { ComponentProps } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentUserQuery } from '@/api-sdk/es/profile'
import { AsyncContactForm } from '@/shared/common-mobile/contact-form/AsyncContactForm'

type Props = Pick<
  ComponentProps<typeof AsyncContactForm>,
  'initialMessage' | 'leftItem' | 'Notice' | 'onClose'
>

/** A visitor is asked for an address to answer to. */
export function ContactForm(props: Props) {
  const userId = useCurrentUserId()
  const email = useCurrentUserQuery().data?.email
  return (
    <AsyncContactForm
      {...props}
      user={userId ? { id: userId, email } : undefined}
      careContext={{}}
      preventDocumentUpload
    />
  )
}
