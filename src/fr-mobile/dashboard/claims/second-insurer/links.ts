import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'
import { openForMember } from '../../../links/memberLink'

export const surcoLink: DeeplinkHandlerEntry = {
  name: 'surcoLink',
  path: '/insurance/surco',
  open(link) {
    const id = link.query.get('insuranceProfileId')
    const params = { origin: 'deep_link', insuranceProfileId: Number(id) } as const
    openForMember(link, id ? { name: 'SurcoSuspicionFlowConfirmation', params } : { name: 'Notifications' })
  },
}
