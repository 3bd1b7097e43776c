import { SessionEndedError, type Api, type RequestError, type Tools } from '@/api-sdk/core'
import { datetimeFromString } from '@/foundation/dates'
import { fileExists } from '@/foundation/files'
import { Logger } from '@/foundation/logger'
import { removeCopy } from '../copies'
import { isDuplicate } from '../duplicate'
import { haveSameContent } from '../haveSameContent'
import { addAttempt, isNotSent, removeAttempt, steps, UploadStatuses, type Attempt } from './attempts'
import type { Operation, QueueRules } from './rules'
import { isRunning, markAsRunning } from './running'
import { createSettling } from './settling'

export type OnComplete<Answer> = (error: RequestError | null, answer?: Answer) => unknown

interface Sending<Answer> {
  tools: Tools
  /** The raw client when not given. */
  api?: Pick<Api, 'post'>
  onComplete?: OnComplete<Answer> | null
}

interface Start<Entry, Answer> extends Sending<Answer> {
  /** Checks and copies the papers, and gives the entry. */
  prepare: () => Promise<Entry>
  /** Hears of a failure before the entry is in the list, in place of `onComplete`. */
  onNotStarted?: (error: RequestError) => unknown
  onQueued?: (entry: Entry) => unknown
}

/** A screen's callback must not change what becomes of an upload. */
export function guarded(run: () => unknown) {
  void (async () => run())().catch((error) => Logger.error('A step after an upload crashed', { error }))
}

/**
 * The queue of a country's papers, after its own `QueueRules`. An entry is saved with the store and its copies lie in
 * "uploads", so both outlast the app's end. Nothing is sent again without a press.
 *
 * - `start` puts an attempt into the list and sends it; `retry` sends it again.
 * - `timeOutStale` and `settle` put right what an earlier run left: see `useSettling`.
 * - `remove` forgets an attempt and its copies.
 */
export function createQueue<Entry extends Attempt, Answer>(rules: QueueRules<Entry, Answer>) {
  const { fetchAnswers, findArrival, findAfterFailure, settle } = createSettling(rules)

  const select =
    (id: string): Operation<Entry, Entry | undefined> =>
    (_, getState) =>
      getState().fileUploads.find((entry) => entry.id === id)

  const removeCopies = (entry: Entry) =>
    Promise.all(rules.filesOf(entry).map(({ fileUri }) => removeCopy(fileUri)))

  const remove =
    (entry: Entry): Operation<Entry, Promise<void>> =>
    async (dispatch) => {
      dispatch(removeAttempt(entry))
      await removeCopies(entry)
    }

  async function haveSamePapers(one: Entry, other: Entry) {
    const [papers, others] = [rules.filesOf(one), rules.filesOf(other)]
    if (papers.length !== others.length) return false
    if (!papers.length) return rules.subjectOf(one) === rules.subjectOf(other)
    for (const [index, { fileUri }] of papers.entries())
      if (!(await haveSameContent(fileUri, others[index]!.fileUri))) return false
    return true
  }

  /**
   * The entries that a new one replaces: that of its slot, and those that failed to send the same papers. The new
   * one keeps what those knew, since the server of today may hold what they have made.
   */
  async function earlierAttemptsOf(entry: Entry, list: Entry[]) {
    const subject = rules.subjectOf(entry)
    const earlier: Entry[] = []
    let earlierIds: Entry['earlierIds'] = undefined
    for (const other of list) {
      const otherSubject = rules.subjectOf(other)
      if (subject === undefined || otherSubject === undefined || isRunning(other)) continue
      const isSameSlot = entry.slot !== undefined && entry.slot === other.slot && subject === otherSubject
      const isSecondTry = isNotSent(other) && (await haveSamePapers(entry, other))
      if (isSameSlot || isSecondTry) earlier.push(other)
      if (isSecondTry) earlierIds ??= other.earlierIds
    }
    return { earlier, earlierIds }
  }

  /** Before the first request: what is on the server now can't have come from it. */
  const markAsLeft =
    (entry: Entry, tools: Tools): Operation<Entry, Promise<Entry>> =>
    async (dispatch) => {
      const idsOf = (answers: Answer[]) => answers.flatMap((answer) => rules.idOf(answer) ?? [])
      const earlierIds = rules.knownIds?.(tools) ?? idsOf(await fetchAnswers(entry, tools))
      dispatch(steps.leave({ id: entry.id, earlierIds }))
      return { ...entry, earlierIds }
    }

  /** Gives the answer, or what stands in for one that was lost. */
  const request =
    (
      given: Entry,
      { tools, api }: Required<Omit<Sending<unknown>, 'onComplete'>>,
    ): Operation<Entry, Promise<unknown>> =>
    async (dispatch) => {
      const isSettled = rules.subjectOf(given) !== undefined
      const entry = isSettled && !given.earlierIds ? await dispatch(markAsLeft(given, tools)) : given
      if (given.earlierIds && !rules.refusesDuplicates) {
        const arrived = await dispatch(findArrival(entry, tools))
        if (arrived) return arrived
      }
      const onProgress = (ratio: number) => dispatch(steps.progress({ id: entry.id, ratio }))
      try {
        return await rules.send(entry, { tools, api, onProgress })
      } catch (error) {
        if (error instanceof SessionEndedError || !isSettled) throw error
        const arrived = await dispatch(findAfterFailure(entry, error as RequestError, tools))
        if (!arrived) throw error
        return arrived
      }
    }

  /** Sends one entry of the list, and records how it goes. */
  const send =
    <Sent>(id: string, tools: Tools, api: Pick<Api, 'post'>): Operation<Entry, Promise<Sent>> =>
    async (dispatch) => {
      const entry = dispatch(select(id))
      if (!entry) throw new Error(`Could not find the fileUpload id ${id}`)
      const stop = markAsRunning(entry)
      dispatch(steps.start({ id }))
      try {
        const response = await dispatch(request(entry, { tools, api }))
        dispatch(steps.succeed({ id, response }))
        return response as Sent
      } catch (cause) {
        if (cause instanceof SessionEndedError) throw cause
        const areThere = await Promise.all(rules.filesOf(entry).map(({ fileUri }) => fileExists(fileUri)))
        const error = areThere.every(Boolean)
          ? (cause as RequestError)
          : new Error(`A source file of the fileUpload id ${id} is gone`)
        dispatch(steps.fail({ id, error }))
        throw error
      } finally {
        stop()
      }
    }

  /** Reports once, and not at all to the next member. The copies stay until the server is known to hold them. */
  const sendAndReport =
    <Sent>(
      entry: Entry,
      { tools, api = tools.rawApi, onComplete }: Sending<Sent>,
    ): Operation<Entry, Promise<void>> =>
    async (dispatch) => {
      const { error, answer } = await dispatch(send<Sent>(entry.id, tools, api)).then(
        (answer) => ({ error: null, answer }),
        (error: RequestError) => ({ error, answer: undefined }),
      )
      if (tools.hasSessionEnded() || error instanceof SessionEndedError) return
      guarded(() => (error ? onComplete?.(error) : onComplete?.(null, answer)))
      if (!error || isDuplicate(error)) await removeCopies(entry)
      else if (rules.isGoneOnFailure?.(entry)) await dispatch(remove(entry))
    }

  /** Gives true as soon as the attempt is in the list, where it survives the end of the app. Never fails. */
  const start =
    <Sent>({
      prepare,
      onNotStarted,
      onQueued,
      ...sending
    }: Start<Entry, Sent>): Operation<Entry, Promise<boolean>> =>
    async (dispatch, getState) => {
      const { tools } = sending
      try {
        const prepared = await prepare()
        const { earlier, earlierIds } = await earlierAttemptsOf(prepared, getState().fileUploads)
        if (tools.hasSessionEnded()) {
          // Copies that are finished after the sign-out has emptied the folders would be left to the next member.
          await removeCopies(prepared)
          throw new SessionEndedError()
        }
        const entry = { ...prepared, earlierIds }
        dispatch(addAttempt(entry))
        for (const attempt of earlier) {
          void dispatch(remove(attempt))
          if (rules.onReplaced) void dispatch(rules.onReplaced(attempt, tools))
        }
        guarded(() => onQueued?.(entry))
        void dispatch(sendAndReport(entry, sending))
        return true
      } catch (error) {
        if (tools.hasSessionEnded()) return false
        Logger.info('Error while trying to upload a file', { error })
        guarded(() => (onNotStarted ?? sending.onComplete)?.(error as RequestError))
        return false
      }
    }

  /** While its request runs, and once it is accepted, nothing is sent. */
  const retry =
    <Sent>({ id }: Pick<Attempt, 'id'>, sending: Sending<Sent>): Operation<Entry> =>
    (dispatch) => {
      // The caller's entry may be as old as its screen.
      const entry = dispatch(select(id))
      if (!entry || entry.response) return
      if (isRunning(entry)) dispatch(steps.start({ id }))
      else void dispatch(sendAndReport(entry, sending))
    }

  /** Marks as not sent what has been under way for too long, and at once what the end of the app cut short. */
  const timeOutStale =
    (limitInSeconds = 300): Operation<Entry> =>
    (dispatch, getState) => {
      for (const entry of getState().fileUploads) {
        const { id, status, createdAt } = entry
        if (status === UploadStatuses.Succeed) continue
        const isStale = datetimeFromString(createdAt).getTime() + limitInSeconds * 1000 < Date.now()
        const isCutShort = !isRunning(entry)
        // Also one that was marked before the app's end, or it would wait for ever where nobody sees it.
        if (isCutShort && rules.isGoneOnFailure?.(entry)) void dispatch(remove(entry))
        else if (!isNotSent(entry) && (isStale || isCutShort))
          dispatch(steps.timeOut({ id, isInDoubt: isCutShort }))
      }
    }

  return { start, retry, remove, timeOutStale, settle }
}

export type Queue<Entry extends Attempt> = ReturnType<typeof createQueue<Entry, unknown>>
