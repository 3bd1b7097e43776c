/*
 * Sends one multipart claim or quote per row to a new server, as member 2101, and compares the
 * status. Each row names the file parts and the fields that differ from a valid physiotherapy
 * claim.
 */
import { createServer } from '../server'

/**
 * Document 3204 takes the place of an uploaded prescription: with an empty list the same claim is
 * refused.
 */
const physiotherapy = {
  beneficiary_id: '2103',
  declared_care_act_type: 'physiotherapy',
  existing_documents_ids: '[3204]',
  platform: 'ios',
  request_type: 'claim',
}
/**
 * Replaces three fields and keeps the beneficiary and the platform.
 */
const gums = {
  request_type: 'quote',
  declared_care_act_type: 'periodontal_treatment',
  existing_documents_ids: '[]',
}
const invoice = ['insurance_document']
const quote = ['medical_imagery_document', 'detailed_quote_document']

test.each([
  ['a whole claim', invoice, {}, 200],
  ['a whole quote', quote, gums, 200],
  ['an unknown part', [...invoice, 'invoice'], {}, 400],
  ['no prescription', invoice, { existing_documents_ids: '[]' }, 400],
  ['crowns without the form', quote, { ...gums, declared_care_act_type: 'dental_crowns' }, 400],
  ['a field that reads "undefined"', invoice, { comment_from_user: 'undefined' }, 400],
  ['a person of another family', invoice, { beneficiary_id: '2120' }, 403],
  ['a document of another family', invoice, { existing_documents_ids: '[3204,3290]' }, 403],
  ['somebody else’s stay', invoice, { hospitalization_declaration_id: '3301' }, 403],
])('a request with %s', async (_, parts, fields, status) => {
  const { world, fetch } = createServer()
  const body = new FormData()
  for (const name of parts) body.append(name, new Blob(['%PDF-1.7']), name)
  // Later keys win, so a row's fields override the valid ones.
  for (const [name, value] of Object.entries({ ...physiotherapy, ...fields })) body.append(name, value)
  const { token } = world.openSession(world.accounts.find(({ id }) => id === 2101)!)
  // No content type here: `Request` derives it from the form, with the boundary that separates the
  // parts.
  const headers = { 'X-APP-LOCALE': 'nl-BE', Authorization: `Bearer ${token}` }
  const address = 'http://local/api/users/2101/reimbursement_request_with_documents'
  expect((await fetch(new Request(address, { method: 'POST', headers, body }))).status).toBe(status)
})
