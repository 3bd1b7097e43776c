/*
 * Checks that a claim can still reach its sending screen when the required documents arrive as an
 * object keyed by reason instead of a list.
 */
import { isAt, open, press, server, start, texts, WOUT } from '@test/beFamily'

jest.setTimeout(90_000)

test('any care can be claimed although the reasons don’t come as a list', async () => {
  const body = { doctor_visit: [{ document_class_type: 'invoice' }] }
  server.fault({ path: '/reimbursement_request/required_documents_per_type', body })
  await start(WOUT)
  await open('GetReimbursedFlow')
  await press('Other care')
  await press('Other care, or a health fund statement')
  await isAt('GetReimbursed')
  expect(texts()).toContain('Send my request')
})
