import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import type { Api, Id, Tools } from '@/api-sdk/core'
import type { LocalFile } from '@/platform/files'
import type { Attempt } from './attempts'

/** Every country that sends papers has them under this name in its store, so that they can be kept and found. */
export interface WithAttempts<Entry extends Attempt> {
  fileUploads: Entry[]
}

export type Operation<Entry extends Attempt, Result = void> = ThunkAction<
  Result,
  WithAttempts<Entry>,
  unknown,
  UnknownAction
>

export interface Request {
  tools: Tools
  /** Pinned to the session. */
  api: Pick<Api, 'post'>
  onProgress(ratio: number): void
}

/**
 * What a country tells the queue (`createQueue`) about its requests. Two things follow from it:
 *
 * - Which attempts are one and the same: those with the same `subjectOf` and the same papers. Whatever else shares a
 *   paper is another request, and leaves this one alone.
 * - Whether a request has arrived although its answer was lost. The queue asks after a failure, at each start and
 *   before a second try (`fetchAnswers`), and looks for a record that can be nothing else: it wasn't there before, no
 *   other attempt has made it or could have, it is about the same person and purpose (`isAbout`), and it holds the same
 *   papers (`hasContentOf`). Without one the attempt stays as not sent, since a request that comes twice does less harm
 *   than one that never comes. While the server can't list what it holds, nobody can say, and the same isn't sent again.
 *
 * `HeldRequest` is the record of a request with several papers; `requests.ts` makes one, and has the rules that all of
 * them share.
 */
export interface QueueRules<Entry extends Attempt, Answer> {
  /** The copies that go with the request. They are deleted once the server has them. */
  filesOf(entry: Entry): readonly LocalFile[]
  /**
   * What the request needs beside its papers, such as the group that they go into. It is asked for only now, when they
   * are safe in the list, and then kept for a later try.
   */
  complete?(entry: Entry, tools: Tools): Promise<Partial<Entry>>
  /** Makes its papers fit to leave, such as one file of several pages. If that fails, nothing has left. */
  makeReady?(entry: Entry): Promise<unknown>
  /** Makes the request from the entry alone, since the app may have been ended since the press. */
  send(entry: Entry, request: Request): Promise<unknown>
  /**
   * For whom and what it is, with all that the member has told. Without a subject each attempt is a request of its own,
   * and the server isn't asked for it.
   */
  subjectOf(entry: Entry): string | undefined
  /** Where a country has several kinds of requests, each with a list and ids of its own. */
  kindOf?(entry: Entry): string
  /** What the server holds now, each in the form that `send` gives. Never from the cache, which may be older. */
  fetchAnswers(tools: Tools, kind: string): Promise<Answer[]>
  /** The id of what an answer tells of. Nothing for an answer that tells of none. */
  idOf(answer: Answer): Id | undefined
  isAbout(entry: Entry, answer: Answer): boolean
  /** `fresh` is all that has come since the attempt's first request, where a paper has a record of its own. */
  hasContentOf(entry: Entry, answer: Answer, tools: Tools, fresh: Answer[]): Promise<boolean>
  /** What can't come from the attempt. Asked before its first request. Without an answer the server is asked, and nothing leaves while it is out of reach. */
  knownIds?(tools: Tools, entry: Entry): Id[] | undefined
  /** The server refuses what it holds already, so a second try needn't look first. A new paper that it refuses so is done with. */
  refusesDuplicates?: boolean
  /** An attempt was found on the server, and no screen may be waiting for it: refresh the lists that show it. */
  onFound?(tools: Tools): void
  /** No screen offers it again once it has failed, so it isn't kept. The screen that sent it has told the member. */
  isGoneOnFailure?(entry: Entry): boolean
  /** Such an attempt went with the end of the app, so no screen could tell the member. It may have arrived all the same. */
  onCutShort?(): void
  /** A new attempt has taken this one's place. */
  onReplaced?(entry: Entry, tools: Tools): Operation<Entry, unknown>
}
