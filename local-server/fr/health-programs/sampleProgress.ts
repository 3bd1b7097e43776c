import type { HealthProgramProgress, TaskProgress } from '../../../src/api-sdk/fr/healthPrograms'
import { day } from '../../http'

/** In this machine's time zone, as `day` is. */
const onDay = (offset: number, time: string) => new Date(`${day(offset)}T${time}`).toISOString()

/** One task a day, the last of them yesterday. */
const passed = (...tasks: [id: string, status?: TaskProgress['status']][]) =>
  tasks.map(([id, status = 'done'], index): TaskProgress => {
    const offset = index - tasks.length
    return {
      id,
      status,
      firstTaskActivityDate: onDay(offset, '18:40'),
      lastTaskActivityDate: onDay(offset, '18:52'),
    }
  })

const following = (programSlug: string, tasks: TaskProgress[]): HealthProgramProgress => ({
  programSlug,
  programStatus: 'enrolled',
  preferredNotificationTimeInMinutes: null,
  currentDay: tasks.length + 1,
  lastUpdatedAt: onDay(-1, '18:52'),
  tasks,
})

/** By the member's id. */
export const sampleProgress = (): Record<number, HealthProgramProgress[]> => ({
  101: [
    { ...following('back-pain', passed(['t-1'], ['t-2'])), preferredNotificationTimeInMinutes: 18 * 60 + 30 },
  ],
  151: [following('back-pain', passed(['t-1']))],
  160: [following('move-better', passed(['mb-1'], ['mb-2'], ['mb-3', 'skipped'], ['mb-4']))],
})
