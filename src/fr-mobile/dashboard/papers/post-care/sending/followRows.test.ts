/*
 * Checks how `followRows` brings a failed request up to date from the upload rows of its papers.
 * Each case starts with a bill and a prescription that both have a row, plays actions on a real
 * store, and then compares the papers that are left, their group and the number of calls to
 * `onNothingLeft`.
 */
import { configureStore } from '@reduxjs/toolkit'
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import {
  addAttempt,
  removeAttempt,
  seeAttempt,
  steps,
} from '@/shared/common-mobile/papers/sending/queue/attempts'
import type { FrState } from '../../../../store/frStore'
import { paperState } from '../../pages/paper'
import { FileUpload, FileUploadReducer } from '../../uploads/fileUploads'
import { newRequest, withDocument } from '../request'
import { followRows } from './followRows'

/**
 * An answer in `response` is what ends the waiting of a row.
 */
const sent = (id: string) => steps.succeed({ id, response: [{ id: 1 }] })
/**
 * With its row gone, the paper leaves the request too, which is why `prescription` is missing from
 * the second expectation.
 */
const givenUp = (id: string) => removeAttempt({ id })

test.each([
  [
    'both are sent',
    [sent('bill'), seeAttempt({ id: 'bill' }), sent('prescription')],
    { bill: true, prescription: true },
    1,
  ],
  ['one is sent, the other given up', [sent('bill'), givenUp('prescription')], { bill: true }, 1],
  ['one is sent', [sent('bill')], { bill: true, prescription: false }, 0],
])('of two papers that failed, %s from their rows', (_, actions, expected, told) => {
  const store = configureStore({ reducer: { fileUploads: FileUploadReducer } })
  let request = newRequest()
  for (const id of ['bill', 'prescription']) {
    const fileUri = `file:///${id}`
    request = withDocument(request, [{ fileUri }], DocumentCategory.Other, id)
    const postData = { document_group_id: 7 }
    // The slot ties the row to its paper: `followRows` finds it by nothing else.
    store.dispatch(addAttempt(FileUpload({ id, fileUri, postData, slot: request.papers.at(-1)?.slot })))
  }
  const onNothingLeft = jest.fn()
  const latest = followRows(
    request,
    { getState: () => store.getState() as FrState, subscribe: store.subscribe },
    onNothingLeft,
  )
  // Played only now, since the papers to follow are settled when `followRows` is called.
  actions.forEach((action) => store.dispatch(action))
  const isSent = latest().papers.map((one) => [
    one.title,
    paperState(one, store.getState().fileUploads as FileUpload[]) === 'sent',
  ])
  expect(Object.fromEntries(isSent)).toEqual(expected)
  // The new request has no group, so 7 can only come from a row. In the second case the bill's row
  // alone still has it.
  expect(latest().documentGroupId).toBe(7)
  expect(onNothingLeft).toHaveBeenCalledTimes(told)
})
