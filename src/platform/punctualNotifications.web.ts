import type { PunctualNotifications } from './punctualNotifications'

export const punctualNotifications: PunctualNotifications = {
  areAllowed: async () => true,
  async openSettings() {},
}
