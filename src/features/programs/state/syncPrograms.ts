import { createTools } from '@/api-sdk/core/tools'
import { UnexpectedAnswerError, type ApiSdk } from '@/api-sdk/core'
import { useHealthProgramOverridesQuery, useHealthProgramProgressQuery } from '@/api-sdk/fr/healthPrograms'
import { logger } from '../logger'
import type { HealthProgram } from '../program/HealthProgram'
import { hasUnsentProgress, healthProgramActions, type HealthPrograms } from './healthPrograms'
import type { HealthProgramState } from './HealthProgramState'
import { mergeProgram } from './mergeProgram'

interface Run {
  programs: readonly HealthProgram[]
  /** The member's states at the time of the call. */
  readStates: () => HealthPrograms
  /** Leaves the server's progress alone unless something has changed here. */
  onlyIfLocalChanges: boolean
}

/**
 * Brings the phone and the server in step, and tells whether every programme is. It writes and sends for the member
 * with whom it began: after a sign-out it does neither.
 */
export async function syncPrograms(sdk: ApiSdk, { programs, readStates, onlyIfLocalChanges }: Run) {
  const tools = createTools(sdk)
  // A sign-out changes the states too, which starts a run for nobody.
  if (tools.userId === null) return false
  const store = (programSlug: string, updatedFields: Partial<HealthProgramState>) =>
    tools.dispatch(healthProgramActions.sync({ programSlug, updatedFields }))

  const before = readStates()
  for (const override of await useHealthProgramOverridesQuery.fetch(sdk, tools.userId))
    store(override.programSlug, {
      customProgramId: override.customProgramId ?? undefined,
      customTasks: override.customTasks ?? [],
      overriddenSegmentSlug: override.segmentSlug ?? undefined,
    })
  if (onlyIfLocalChanges && !hasUnsentProgress(before)) return false
  // Other tasks may count now. The change starts a run of its own, once they are there.
  if (tools.hasSessionEnded() || readStates() !== before) return false

  const remote = await useHealthProgramProgressQuery.fetch(sdk, tools.userId)
  let isInStep = true
  let isAnyUnknown = false
  for (const program of programs) {
    const { slug } = program
    const listed = remote.find((one) => one?.programSlug === slug)
    if (!listed && remote.includes(null)) {
      isAnyUnknown = true
      continue
    }
    try {
      const news = await mergeProgram(tools, program, () => readStates()[slug], listed ?? undefined)
      if (news) store(slug, news)
    } catch (error) {
      if (tools.hasSessionEnded()) return false
      logger.error('Failed to sync progress', { error })
      isInStep = false
    }
  }
  // Whoever needs to know how far the member is there must not take it for new.
  if (isAnyUnknown) throw new UnexpectedAnswerError(['record of a programme'])
  return isInStep
}
