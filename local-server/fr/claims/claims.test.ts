import type { CareEventPublic, Reimbursement } from '../../../src/api-sdk/fr/records/careEvent'
import { convertObjectKeysToCamelCase } from '../../../src/api-sdk/core/caseConversion'
import { createServer } from '../../server'
import { digest, MAX_UPLOAD_BYTES } from '../../common/uploads'

function start() {
  const server = createServer()
  const send = (userId: number | null, line: string, body?: object) => {
    const [method, path] = line.split(' ')
    const account = server.world.accounts.find(({ id }) => id === userId)
    const headers = { Authorization: account ? `Bearer ${server.world.openSession(account).token}` : '' }
    const init = { method, headers, body: body instanceof FormData ? body : JSON.stringify(body) }
    return server.fetch(new Request(`http://local${path?.startsWith('/local') ? '' : '/api'}${path}`, init))
  }
  const read = async <Answer>(path: string, userId = 101) =>
    convertObjectKeysToCamelCase<Answer>(await (await send(userId, `GET ${path}`)).json())
  const bytesOf = async (path: string) => new Uint8Array(await (await send(101, `GET ${path}`)).arrayBuffer())
  const upload = (bytes: BlobPart, fields: object = {}, path = '/insurance_documents') => {
    const form = new FormData()
    form.append('file', new Blob([bytes], { type: 'application/pdf' }), 'paper.pdf')
    const defaults = path === '/insurance_documents' ? { document_type: 'claim' } : {}
    for (const [name, value] of Object.entries({ ...defaults, ...fields })) form.append(name, String(value))
    return send(101, `POST ${path}`, form)
  }
  return { send, read, bytesOf, upload }
}

const FLAT_RATE_CHARGE = 200
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)

test.each([
  [101, 201],
  [143, 244],
  [171, 272],
])('the claims and transfers of member %i add up to the cent', async (userId, profileId) => {
  const { send, read } = start()
  await send(null, 'POST /local/many-care-events', { count: 4, userId })
  const events = await read<CareEventPublic[]>(`/insurance_profiles/${profileId}/care_events_public`, userId)
  const transfers = await read<Reimbursement[]>(`/users/${userId}/reimbursements`, userId)

  for (const event of events.filter(({ publicStatus }) => publicStatus === 'refunded')) {
    const shares = [
      event.totalReimbursedBySecu,
      event.totalReimbursedByOtherInsurer!,
      ...event.reimbursementDetails!.filter((one) => !one.isOverReimbursed).map(({ amount }) => amount),
      ...event.outOfPocket!.map(({ outOfPocketPart }) => outOfPocketPart),
      event.label === 'Médecin généraliste' ? FLAT_RATE_CHARGE : 0,
    ]
    expect([event.id, sum(shares), shares.some((share) => share < 0)]).toEqual([
      event.id,
      event.totalSpentAmount,
      false,
    ])
  }
  const withheld = userId === 101 ? 3500 : 0
  const paidToMember = events.map(
    (event) => event.totalAmountPaidByKivo - event.totalReimbursedByKivoThroughTp!,
  )
  expect(sum(transfers.map(({ amount }) => amount))).toBe(sum(paidToMember) - withheld)
  expect(new Set(events.map(({ id }) => id)).size).toBe(events.length)
})

const camilles = [
  'GET /insurance_profiles/201/care_events_public',
  'GET /care_events/9001/care_event_public',
  'GET /users/101/reimbursements',
  'GET /users/101/visible_insurance_documents',
  'GET /insurance_document_groups/1301',
  'GET /insurance_documents/1208/reprocess',
  'GET /insurance_documents/1201/thumbnail?thumbnail_key=1201-240',
  'GET /files/1202-estimation.pdf',
  'GET /quotes_coverage_computation_result_groups/1401/quotes',
  'GET /insurance_profiles/203/surco',
  'GET /insurance_profiles/203/remaining_usages',
  'GET /users/101/teletransmision_status_to_display_per_insurance_profile',
  'GET /member/work_stoppages/9501',
  'GET /member/prevoyance_documents/9601/mobile-preview',
  'GET /files/9601.pdf',
  'POST /care_events/9005/archived',
]
const margauxs = [
  'GET /pec_requests/1701/status',
  'DELETE /insurance_documents/1203',
  'DELETE /insurance_document_groups/1302',
]

test.each([...camilles, ...margauxs])('%s is for its owner alone', async (line) => {
  const owner = camilles.includes(line) ? 101 : 143
  const { send } = start()
  const statusFor = async (id: number | null) =>
    (await send(id, line, line.startsWith('POST') ? {} : undefined)).status
  const done = line.startsWith('GET') ? 200 : 204
  expect([await statusFor(null), await statusFor(171), await statusFor(owner)]).toEqual([401, 403, done])
})

test('a partner sees their own and the child’s claims, and a member without any sees none', async () => {
  const { read, send } = start()
  const events = await read<CareEventPublic[]>('/insurance_profiles/202/care_events_public', 102)
  expect(new Set(events.map((event) => event.insuranceProfileId))).toEqual(new Set([202, 203]))
  expect((await send(102, 'GET /files/1201.pdf')).status).toBe(403)
  expect((await send(102, 'GET /insurance_profiles/201/remaining_usages')).status).toBe(403)
  const lists = [
    '/insurance_profiles/241/care_events_public',
    '/insurance_document_groups/all',
    '/users/140/prevoyance-events',
  ]
  for (const path of lists) expect(await read(path, 140)).toEqual([])
})

test('a paper arrives whole, once, and its claim waits for it again when it is deleted', async () => {
  const { send, read, bytesOf, upload } = start()
  const claim = () => read<CareEventPublic>('/care_events/9003/care_event_public')
  const before = await claim()
  const invoice = await bytesOf('/local/papers/facture-dentiste.pdf')

  const [{ id, public_uri }] = await (await upload(invoice, { related_care_event_id: 9003 })).json()
  expect(await claim()).toMatchObject({
    publicStatus: 'waiting_for_documents_processing',
    relatedInsuranceDocumentIds: [id],
  })
  expect(await bytesOf(public_uri)).toEqual(invoice)
  expect(await (await upload(invoice)).json()).toMatchObject({ kivocode: 322, document_id: id })
  expect(await read('/local/uploads')).toMatchObject([{ id, sha256: digest(invoice) }])
  expect(await (await upload(await bytesOf('/files/1201.pdf'))).json()).toMatchObject({ document_id: 1201 })

  await send(101, `DELETE /insurance_documents/${id}`)
  expect(await claim()).toEqual(before)
  expect((await send(101, `GET ${public_uri}`)).status).toBe(404)
  expect((await upload(invoice)).status).toBe(200)
})

test.each([
  ['an empty file', '', {}, 400],
  ['a huge file', new Uint8Array(MAX_UPLOAD_BYTES + 1), {}, 413],
  ['a page that calls itself a PDF', '<html>', {}, 415],
  ['an unknown field', '%PDF-', { policyId: 401 }, 400],
  ['a stranger’s claim', '%PDF-', { related_care_event_id: 9051 }, 403],
  ['a stranger’s policy', '%PDF-', { policy_id: 472 }, 403],
])('an upload with %s is refused', async (_, bytes, fields, status) => {
  const { read, upload } = start()
  expect((await upload(bytes, fields)).status).toBe(status)
  expect(await read('/local/uploads')).toEqual([])
})

test('every sample document can be opened, and a sample paper is recognised', async () => {
  const { read, bytesOf, upload } = start()
  for (const { publicUri } of await read<{ publicUri: string }[]>('/users/101/visible_insurance_documents')) {
    expect(String.fromCharCode(...(await bytesOf(publicUri)).subarray(1, 4))).toBe(
      publicUri.slice(-3).toUpperCase(),
    )
  }
  const reading = await upload(
    await bytesOf('/local/papers/releve.pdf'),
    {},
    '/doc_upload_flow/retrieve_document_category',
  )
  expect(await reading.json()).toMatchObject({ category: 'ss_decompte' })
})

test('balances follow the overpayments, which a partner sees only of himself', async () => {
  const { read } = start()
  expect(await read('/users/101/claims_balances_public')).toEqual([
    { userId: 101, balance: -2400 },
    { userId: 102, balance: -11500 },
    { userId: 103, balance: 0 },
  ])
  expect(await read('/insurance_profiles/202/overpayment_events_public', 102)).toMatchObject({
    overpaymentEventsPublic: [{ beneficiaryId: 202 }, { beneficiaryId: 202 }],
  })
})

test('the primary member gets the overpayments behind a debt, also when the cares are private', async () => {
  const { read, send } = start()
  const privacy = { subject_insurance_profile_id: 202, type: 'hides_insurance_data', value: true }
  expect((await send(101, 'POST /privacy/101', privacy)).status).toBe(204)
  expect(await read('/insurance_profiles/201/overpayment_events_public')).toMatchObject({
    overpaymentEventsPublic: [{ beneficiaryId: 201 }, { beneficiaryId: 202 }, { beneficiaryId: 202 }],
  })
})

test('a proof arrives only for the sender’s own policy or exemption', async () => {
  const { upload, read } = start()
  const prove = (policy_id: number) =>
    upload('%PDF-1', { type: 'last_payslip', policy_id }, '/ani_justifications')
  expect((await prove(472)).status).toBe(403)
  expect((await upload('%PDF-1', {}, '/exemptions/1147/upload-justification')).status).toBe(403)
  expect((await prove(401)).status).toBe(204)
  expect(await read('/local/uploads')).toMatchObject([{ path: '/ani_justifications' }])
})
