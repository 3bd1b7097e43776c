import type { ComponentProps } from 'react'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'

type Props = Pick<
  ComponentProps<typeof ContactUsLink>,
  'title' | 'careEvent' | 'beneficiaryFirstName' | 'onContactCareButtonPressed'
>

export function HelpSection(props: Props) {
  return <ContactUsLink page="care_event_details" display="double-question-mark" {...props} />
}
