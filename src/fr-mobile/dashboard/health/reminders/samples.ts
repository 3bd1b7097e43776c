import { sampleRoutes } from '@test/routes/samples'
import { reminders } from './feature'

export const samples = sampleRoutes(reminders, {
  ProactiveCareNotificationInfo: { proactiveCareNotificationId: 61 },
})
