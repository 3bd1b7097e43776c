import {
  isLost,
  SessionEndedError,
  UnconfirmedError,
  type Api,
  type RequestError,
  type Tools,
} from '@/api-sdk/core'
import { fileExists } from '@/foundation/files'
import { Logger } from '@/foundation/logger'
import { LostFileError } from '../checkFile'
import { removeCopy } from '../copies'
import { isDuplicate } from '../duplicate'
import {
  addAttempt,
  isNotSent,
  isRefused,
  mayHaveArrived,
  removeAttempt,
  steps,
  UploadStatuses,
  type Attempt,
} from './attempts'
import type { Operation, QueueRules } from './rules'
import { endingOf, isRunning, run, type Ending } from './running'
import { createSettling } from './settling'
import { findTwin, type Twin } from './twins'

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
export function guarded(work: () => unknown) {
  void (async () => work())().catch((error) => Logger.error('A step after an upload crashed', { error }))
}

/** Once for each caller, and not at all to the next member. */
async function report<Sent>(ending: Promise<Ending>, { tools, onComplete }: Sending<Sent>) {
  const { error, answer } = await ending
  if (tools.hasSessionEnded() || error instanceof SessionEndedError) return
  guarded(() => (error ? onComplete?.(error) : onComplete?.(null, answer as Sent)))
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

  /** Makes room for a new attempt: its twin and the earlier versions from its slot go. */
  const takePlace =
    (replaced: Entry[], tools: Tools): Operation<Entry, Promise<void>> =>
    async (dispatch) => {
      // What is under way can't be called back. Once it has ended, its record can't be taken for the new one's.
      await Promise.all(replaced.map((one) => isRunning(one) && endingOf(one)))
      for (const { id } of replaced) {
        const attempt = dispatch(select(id))
        if (!attempt) continue
        void dispatch(remove(attempt))
        if (rules.onReplaced) void dispatch(rules.onReplaced(attempt, tools))
      }
    }

  let lastSearch: Promise<unknown> = Promise.resolve()

  /** One search at a time: of two presses at once, the second finds the first in the list. */
  const findTwinInTurn =
    (entry: Entry): Operation<Entry, Promise<Twin<Entry>>> =>
    (dispatch) => {
      const search = lastSearch.then(() => dispatch(findTwin(rules, entry)))
      lastSearch = search.catch(() => {})
      return search
    }

  /** Before the first request: what is on the server now can't have come from it. */
  const markAsLeft =
    (entry: Entry, tools: Tools): Operation<Entry, Promise<Entry>> =>
    async (dispatch) => {
      const knownIds = rules.knownIds?.(tools, entry)
      const answers = knownIds ? undefined : await fetchAnswers(entry, tools)
      // Without them, a lost answer would make a second request. A list that fails again mustn't hold it up for ever.
      if (!answers && !knownIds && !entry.error) throw new Error('The server could not list what it holds')
      const earlierIds = knownIds ?? answers?.flatMap((answer) => rules.idOf(answer) ?? [])
      if (earlierIds) dispatch(steps.leave({ id: entry.id, earlierIds }))
      return { ...entry, earlierIds }
    }

  /** Gives the answer, or what stands in for one that was lost. */
  const request =
    (given: Entry, { tools, api = tools.rawApi }: Sending<unknown>): Operation<Entry, Promise<unknown>> =>
    async (dispatch) => {
      const isSettled = rules.subjectOf(given) !== undefined
      const entry = isSettled && !given.earlierIds ? await dispatch(markAsLeft(given, tools)) : given
      if (given.earlierIds && !rules.refusesDuplicates) {
        const arrived = await dispatch(findArrival(entry, tools)).catch((error: unknown) => {
          // Only what was refused, or what no list ever shows, can go without an answer.
          if (isRefused(given) || mayHaveArrived(given)) return undefined
          throw error
        })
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

  /** The page that sends a paper tells of a duplicate. One that has waited in a list stays there, and tells itself. */
  const isDoneWith = (entry: Entry, error: RequestError) =>
    !!rules.refusesDuplicates && isDuplicate(error) && !isNotSent(entry)

  /** Sends one entry of the list, and records how it goes. `given` is the entry as it was at the press. */
  const send =
    (given: Entry, sending: Sending<unknown>): Operation<Entry, Promise<unknown>> =>
    async (dispatch) => {
      const { id } = given
      const entry = dispatch(select(id))
      if (!entry) throw new Error(`Could not find the fileUpload id ${id}`)
      dispatch(steps.start({ id, triedAt: Date.now() }))
      try {
        // Of a double press, the second has cleared the last try's error in the list.
        const fields = await rules.complete?.({ ...entry, error: given.error }, sending.tools)
        if (fields) dispatch(steps.complete({ id, fields }))
        await rules.makeReady?.(entry)
        const response = await dispatch(request({ ...entry, ...fields }, sending))
        dispatch(steps.succeed({ id, response }))
        return response
      } catch (cause) {
        if (cause instanceof SessionEndedError) throw cause
        const areThere = await Promise.all(rules.filesOf(entry).map(({ fileUri }) => fileExists(fileUri)))
        const attempt = dispatch(select(id))
        const reason = attempt && mayHaveArrived(attempt) && isLost(cause) ? new UnconfirmedError() : cause
        const error = areThere.every(Boolean)
          ? (reason as RequestError)
          : new LostFileError(`A source file of the fileUpload id ${id} is gone`)
        dispatch(isDoneWith(given, error) ? removeAttempt(entry) : steps.fail({ id, error }))
        throw error
      }
    }

  /** The copies stay until the server is known to hold them. */
  const sendAndReport =
    <Sent>(
      entry: Entry,
      sending: Sending<Sent>,
      prepare?: () => Promise<void>,
    ): Operation<Entry, Promise<void>> =>
    async (dispatch) => {
      const ending = run(entry, async () => {
        await prepare?.()
        return dispatch(send(entry, sending as Sending<unknown>))
      })
      await report(ending, sending)
      const { error } = await ending
      if (sending.tools.hasSessionEnded() || error instanceof SessionEndedError) return
      if (!error || isDoneWith(entry, error)) await removeCopies(entry)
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
        const { twin, ending } = await dispatch(findTwinInTurn(prepared))
        if (tools.hasSessionEnded()) {
          // Copies that are finished after the sign-out has emptied the folders would be left to the next member.
          await removeCopies(prepared)
          throw new SessionEndedError()
        }
        if (twin && ending) {
          void removeCopies(prepared)
          guarded(() => onQueued?.(twin))
          void report(ending, sending)
          return true
        }
        const { slot } = prepared
        const replaced = getState().fileUploads.filter(
          (one) => one.id === twin?.id || (slot !== undefined && one.slot === slot),
        )
        // The server of today may hold what its twin has made. A corrected version is a further try as well.
        const error = (twin ?? replaced.at(-1))?.error ?? null
        const entry: Entry = { ...prepared, earlierIds: twin?.earlierIds, error }
        dispatch(addAttempt(entry))
        guarded(() => onQueued?.(entry))
        void dispatch(sendAndReport(entry, sending, () => dispatch(takePlace(replaced, tools))))
        return true
      } catch (error) {
        if (tools.hasSessionEnded()) return false
        Logger.info('Error while trying to upload a file', { error })
        guarded(() => (onNotStarted ?? sending.onComplete)?.(error as RequestError))
        return false
      }
    }

  /** While its request runs, and once it is accepted, nothing is sent. The caller hears of what was accepted meanwhile. */
  const retry =
    <Sent>({ id }: Pick<Attempt, 'id'>, sending: Sending<Sent>): Operation<Entry> =>
    (dispatch) => {
      // The caller's entry may be as old as its screen.
      const entry = dispatch(select(id))
      if (!entry) return
      if (entry.response) void report(Promise.resolve({ error: null, answer: entry.response }), sending)
      else if (isRunning(entry)) dispatch(steps.start({ id, triedAt: Date.now() }))
      else void dispatch(sendAndReport(entry, sending))
    }

  /** Marks as not sent what has been under way for too long, and at once what the end of the app cut short. */
  const timeOutStale =
    (limitInSeconds = 300): Operation<Entry> =>
    (dispatch, getState) => {
      for (const entry of getState().fileUploads) {
        const { id, status, triedAt = 0 } = entry
        if (status === UploadStatuses.Succeed) continue
        const isStale = triedAt + limitInSeconds * 1000 < Date.now()
        const isCutShort = !isRunning(entry)
        // Also one that was marked before the app's end, or it would wait for ever where nobody sees it.
        if (isCutShort && rules.isGoneOnFailure?.(entry)) {
          void dispatch(remove(entry))
          rules.onCutShort?.()
        } else if (!isNotSent(entry) && (isStale || isCutShort))
          dispatch(steps.timeOut({ id, isInDoubt: isCutShort }))
      }
    }

  return { start, retry, remove, timeOutStale, settle }
}

export type Queue<Entry extends Attempt> = ReturnType<typeof createQueue<Entry, unknown>>
