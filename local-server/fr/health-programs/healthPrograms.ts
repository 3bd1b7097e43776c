import { z } from 'zod'
import type { HealthProgramOverride } from '../../../src/api-sdk/fr/healthPrograms'
import { answer, body, refuse } from '../../http'
import { contentIn } from '../../outside/content/content'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { sampleProgress } from './sampleProgress'

const time = z.iso.datetime()

const progressBody = z.strictObject({
  program_slug: z.string(),
  program_name: z.string().nullable(),
  program_status: z.string().min(1),
  preferred_notification_time_in_minutes: z.int().min(-1).max(1439).nullable(),
  tasks: z.array(
    z.strictObject({
      id: z.string(),
      name: z.string(),
      day: z.int().min(1),
      exercise_titles: z.array(z.string()).min(1),
      status: z.enum(['not-started', 'pending', 'done', 'skipped']),
      first_task_activity_date: time.nullable(),
      last_task_activity_date: time.nullable(),
    }),
  ),
  current_day: z.int().min(1),
  survey_source_type: z.string().min(1),
  last_updated_at: time,
  assigned_coach_medical_admin_id: z.string().nullable(),
})

/** The tasks that the editors have written for a programme, for whomever they are. */
function knownTasks(slug: string) {
  const content = contentIn('fr', new URL('http://local'))
  const items = [
    ...(content.healthProgram.find((program) => program.slug === slug)?.tasks ?? []),
    ...content.customHealthProgram.flatMap(({ programSlug, tasks }) => (programSlug === slug ? tasks : [])),
  ]
  return new Set(items.flatMap((item) => ('slug' in item ? item.tasks : [item])).map(({ id }) => id))
}

/** Where each member is in their programmes, and what is set for them alone. */
export function programProgress() {
  const progress = new Map(Object.entries(sampleProgress()))
  const overrides = new Map<string, HealthProgramOverride[]>()
  return {
    of: (userId: number) => progress.get(String(userId)) ?? [],
    overridesOf: (userId: number) => overrides.get(String(userId)) ?? [],
    override: (userId: number, ...own: HealthProgramOverride[]) => overrides.set(String(userId), own),
    forget: (userId: number) => progress.delete(String(userId)),
    put: (userId: number, own: ReturnType<typeof sampleProgress>[number]) =>
      progress.set(String(userId), own),
  }
}

export const frHealthPrograms: Area = (world) => {
  const members = world.state(frMembers)
  const kept = world.state(programProgress)

  world.api
    .get('/health_programs/override', (c) => answer(kept.overridesOf(members.me(c).user.id)))
    .get('/health_programs/sync', (c) => answer(kept.of(members.me(c).user.id)))
    .post('/health_programs/progress', async (c) => {
      const { id } = members.me(c).user
      const sent = await body(c, progressBody)
      const known = knownTasks(sent.program_slug)
      if (!sent.tasks.every((task, index) => known.has(task.id) && task.day === index + 1))
        refuse(400, 400, 'UNKNOWN_TASK')
      if (sent.current_day > sent.tasks.length + 1) refuse(400, 400, 'UNKNOWN_DAY')

      // The phones' clocks differ, so only this one counts.
      const lastUpdatedAt = new Date().toISOString()
      const others = kept.of(id).filter(({ programSlug }) => programSlug !== sent.program_slug)
      const own = {
        programSlug: sent.program_slug,
        programStatus: sent.program_status,
        preferredNotificationTimeInMinutes: sent.preferred_notification_time_in_minutes,
        currentDay: sent.current_day,
        lastUpdatedAt,
        tasks: sent.tasks.map((task) => ({
          id: task.id,
          status: task.status,
          firstTaskActivityDate: task.first_task_activity_date,
          lastTaskActivityDate: task.last_task_activity_date,
        })),
      }
      kept.put(id, [...others, own])
      return answer({ lastUpdatedAt })
    })
}
