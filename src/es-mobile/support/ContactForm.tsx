import type { ComponentProps } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { AsyncContactForm } from '@/shared/common-mobile/contact-form/AsyncContactForm'

type Props = Pick<
  ComponentProps<typeof AsyncContactForm>,
  'initialMessage' | 'leftItem' | 'Notice' | 'onClose'
>

/** A visitor is asked for an address to answer to. */
export function ContactForm(props: Props) {
  const userId = useCurrentUserId()
  return (
    <AsyncContactForm
      {...props}
      user={userId ? { id: userId } : undefined}
      careContext={{}}
      preventDocumentUpload
    />
  )
}
