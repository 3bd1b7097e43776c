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
 * What a country tells the queue (`createQueue`) about its requests. An answer can be lost although the request
 * has arrived. So after a failure, at each start and before a second try, the queue asks for what the server holds
 * (`fetchAnswers`) and looks for the request's own trace: something that wasn't there before, that no other attempt
 * has made and that is for the same subject (`isAbout`). If there is one, the attempt counts as sent.
 *
 * - The API gives the paper back, as for a French claim document: compare the bytes in `hasContentOf`.
 * - The API offers nothing to compare with, as for a claim, a stay or an authorisation that holds several papers in
 *   one request: leave `hasContentOf` out. The queue then takes the request that was just made, and makes another
 *   only when there is none. So let `isAbout` compare all that the API does tell: the person, the kind of care, the
 *   day. `HeldRequest` is the record of such a request; `requests.ts` makes one, and has the rules that all of them share.
 */
export interface QueueRules<Entry extends Attempt, Answer> {
  /** The copies that go with the request. They are deleted once the server has them. */
  filesOf(entry: Entry): LocalFile[]
  /** Makes the request from the entry alone, since the app may have been ended since the press. */
  send(entry: Entry, request: Request): Promise<unknown>
  /** Whom and what it is for. Without a subject it replaces no other attempt, and the server isn't asked for it. */
  subjectOf(entry: Entry): string | undefined
  /** Where a country has several kinds of requests, each with a list and ids of its own. */
  kindOf?(entry: Entry): string
  /** What the server holds now, each in the form that `send` gives. Never from the cache, which may be older. */
  fetchAnswers(tools: Tools, kind: string): Promise<Answer[]>
  /** The id of what an answer tells of. Nothing for the answer to an attempt without a subject. */
  idOf(answer: Answer): Id | undefined
  isAbout(entry: Entry, answer: Answer): boolean
  hasContentOf?(entry: Entry, answer: Answer, tools: Tools): Promise<boolean>
  /** Asked before an attempt's first request. When left out, the server is asked, and nothing leaves without its answer. */
  knownIds?(tools: Tools): Id[]
  /** The server refuses what it holds already, so a second try needn't look first. */
  refusesDuplicates?: boolean
  /** An attempt was found on the server, and no screen may be waiting for it: refresh the lists that show it. */
  onFound?(tools: Tools): void
  /** No screen offers it again once it has failed, so it isn't kept. The screen that sent it has told the member. */
  isGoneOnFailure?(entry: Entry): boolean
  /** A new attempt has taken this one's place. */
  onReplaced?(entry: Entry, tools: Tools): Operation<Entry, unknown>
}
