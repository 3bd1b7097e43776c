import type { CallPermissions } from './callPermissions'

const statuses = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const

export const callPermissions: CallPermissions = {
  check: async (name) => statuses[(await navigator.permissions.query({ name })).state],

  async request(permission) {
    try {
      const stream = await navigator.mediaDevices.getUserMedia(
        permission === 'camera' ? { video: true } : { audio: true },
      )
      for (const track of stream.getTracks()) track.stop()
      return 'granted'
    } catch (error) {
      return (error as Error).name === 'NotAllowedError' ? 'blocked' : 'unavailable'
    }
  },
  async requestHeadphones() {},
}
