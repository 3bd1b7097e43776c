import { configureStore } from '@reduxjs/toolkit'
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { addAttempt, removeAttempt, steps } from '@/shared/common-mobile/papers/sending/queue/attempts'
import type { FrState } from '../../../../store/frStore'
import { UploadStatus } from '../../custom-upload/loadedDocuments'
import { FileUpload, FileUploadReducer } from '../../uploads/fileUploads'
import { documentsOf, emptyRequest, isSent, withDocument } from '../request'
import { followRows } from './followRows'

const sent = (id: string) => steps.succeed({ id, response: [{ id: 1 }] })
const givenUp = (id: string) => removeAttempt({ id })

test.each([
  [
    'both are sent',
    [sent('bill'), givenUp('bill'), sent('prescription')],
    { bill: true, prescription: true },
    1,
  ],
  ['one is sent, the other given up', [sent('bill'), givenUp('prescription')], { bill: true }, 1],
  ['one is sent', [sent('bill')], { bill: true, prescription: false }, 0],
])('of two papers that failed, %s from their rows', (_, actions, expected, told) => {
  const store = configureStore({ reducer: { fileUploads: FileUploadReducer } })
  let request = emptyRequest
  for (const id of ['bill', 'prescription']) {
    const paper = { fileUri: `file:///${id}`, fileName: id, mimeType: 'application/pdf', pages: [] }
    request = withDocument(request, paper, DocumentCategory.Other, id)
    request.loadedDocs[id]!.uploadStatus = UploadStatus.Error
    request = { ...request, uploadIds: { ...request.uploadIds, [paper.fileUri]: id } }
    const postData = { document_group_id: 7 }
    store.dispatch(addAttempt(FileUpload({ id, fileUri: paper.fileUri, postData })))
  }
  const onNothingLeft = jest.fn()
  const latest = followRows(
    request,
    { getState: () => store.getState() as FrState, subscribe: store.subscribe },
    onNothingLeft,
  )
  actions.forEach((action) => store.dispatch(action))
  expect(Object.fromEntries(documentsOf(latest()).map((one) => [one.title, isSent(one)]))).toEqual(expected)
  expect(latest().documentGroupId).toBe(7)
  expect(onNothingLeft).toHaveBeenCalledTimes(told)
})
