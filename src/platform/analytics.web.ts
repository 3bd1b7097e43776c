import type { Analytics } from './analytics'
import { tellLocalServer } from './tellLocalServer'

// Like the kit, it puts the last identified member on every call.
let userId: string | undefined

export const analytics: Analytics = {
  start: async ({ integrations }) => tellLocalServer('segment', 'start', { integrations }),
  send(call) {
    if (call.type === 'identify') userId = call.userId ?? userId
    tellLocalServer('segment', call.type, { ...call, userId })
  },
  reset() {
    userId = undefined
    tellLocalServer('segment', 'reset')
  },
}
