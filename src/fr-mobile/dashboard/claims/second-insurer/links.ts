import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'
import { isBuilt } from '../../../typed'

export const surcoLink: DeeplinkHandlerEntry = {
  name: 'surcoLink',
  path: '/insurance/surco',
  open({ loggedIn, query, navigate }) {
    const id = query.get('insuranceProfileId')
    if (!id) return isBuilt('Notifications') && navigate('Notifications')
    const target = {
      name: 'SurcoSuspicionFlowConfirmation',
      params: { origin: 'deep_link', insuranceProfileId: Number(id) },
    }
    return loggedIn ? navigate(target.name, target.params) : navigate('Login', { navigateTo: target })
  },
}
