/*
 * Plays the ordering of glasses through the API as three members of one family: refusals, a
 * child's prescription, then feedback and returns. A small helper signs a member in for each
 * request, and a complete valid order serves as the base on which each case changes only what it
 * tests. Steps within a test build on each other, since they act on the same world.
 */
import { withLocalServer } from '@test/server'

const [CAMILLE, JULIEN, ZOE] = [101, 102, 103]
const local = withLocalServer()

/**
 * `line` is a method and a path, as in 'GET /eyewear/orders'. Form data goes through untouched so
 * that `fetch` can set its own content type with the boundary; without a body, `JSON.stringify`
 * gives undefined and none is sent.
 */
async function send(memberId: number, line: string, body?: object | FormData) {
  const [method, path] = line.split(' ')
  const account = local.world.accounts.find(({ id }) => id === memberId)
  const response = await fetch(`http://local/api${path}`, {
    method,
    headers: account && { Authorization: `Bearer ${local.world.openSession(account).token}` },
    body: body instanceof FormData ? body : JSON.stringify(body),
  })
  return response.json()
}

const address = {
  recipient_name: 'Julien Moreau',
  street: '12 rue des Teinturiers',
  postal_code: '69007',
  city: 'Lyon',
  country: 'France',
}
/**
 * Valid for Julien as it stands, so a refusal can only come from the changes laid over it.
 */
const wanted = {
  frame_id: 802,
  beneficiary_user_id: JULIEN,
  blue_filter_selected: true,
  clip_on_selected: false,
  prescription_id: 1223,
  address,
  contact: { phone: '06 12 34 56 78' },
}
const order = (memberId: number, changes: object = {}) =>
  send(memberId, 'POST /eyewear/orders', { ...wanted, ...changes })

test('an order is refused by name, and one that is taken uses up an adult’s allowance', async () => {
  // Each row is the expected refusal, what differs from the valid order, and who asks if not
  // Julien. Camille's row needs no prescription of her own, because the allowance is checked
  // before the prescription.
  const refusals: [string, object, number?][] = [
    ['FRAME_OUT_OF_STOCK', { frame_id: 803 }],
    ['NOT_FOUND', { frame_id: 899 }],
    ['NO_CLIP_ON', { frame_id: 804, clip_on_selected: true }],
    ['NO_BLUE_FILTER', { frame_id: 851, beneficiary_user_id: ZOE }],
    ['UNAUTHORIZED', { beneficiary_user_id: CAMILLE }],
    ['FORFAIT_ALREADY_USED', { beneficiary_user_id: CAMILLE }, CAMILLE],
    ['NO_PRESCRIPTION', { prescription_id: 1207 }],
    ['ADDRESS_NOT_SERVED', { address: { ...address, postal_code: '98600' } }],
    ['contact.phone: INVALID_PHONE', { contact: { phone: '06 12' } }],
    ['NO_STORE', {}, 171],
  ]
  // A refused order stores nothing, which is why Julien's allowance is still whole after the loop.
  for (const [kivodesc, changes, memberId = JULIEN] of refusals)
    expect(await order(memberId, changes)).toMatchObject({ kivodesc })

  // Overseas too, but 974 isn't among the prefixes left unserved. `first_name` is null because he
  // orders for himself.
  const placed = await order(JULIEN, { address: { ...address, postal_code: '97400' } })
  expect(placed).toMatchObject({ status: 'submitted', first_name: null, frame: { id: 802 } })
  expect(await order(JULIEN)).toMatchObject({ kivodesc: 'FORFAIT_ALREADY_USED' })
  expect(await send(JULIEN, 'GET /eyewear/orders')).toEqual([placed])

  // The local route needs no session. A return gives the allowance back, so the same order that
  // was just refused passes next.
  await fetch(`http://local/local/fr/glasses/orders/${placed.id}`, {
    method: 'POST',
    body: JSON.stringify({ status: 'returned' }),
  })
  expect(await order(JULIEN)).toMatchObject({ status: 'submitted' })
})

test('a child’s prescription holds for a year and for nobody else, and the child may always order', async () => {
  async function upload(name: string): Promise<number> {
    const form = new FormData()
    form.set('document_type', 'health')
    form.set('files', await (await fetch(`http://local/local/papers/${name}.pdf`)).blob(), `${name}.pdf`)
    return (await send(CAMILLE, 'POST /insurance_documents', form))[0].id
  }
  // Reduces the answer to the kinds of problem found; an empty list means that the prescription
  // will do.
  const check = async (prescription_id: number, beneficiary_user_id = ZOE) =>
    (
      await send(CAMILLE, 'POST /eyewear/prescriptions/check', {
        beneficiary_user_id,
        prescription_id,
        prescription_content: { prescription_id },
      })
    ).map(({ type }: { type: string }) => type)

  const former = await upload('ordonnance-zoe-ancienne')
  const recent = await upload('ordonnance-zoe')
  expect([await check(former), await check(recent), await check(recent, JULIEN)]).toEqual([
    ['date'],
    [],
    ['beneficiary'],
  ])

  // The blue filter must be switched off here, as the base order asks for it and a child's frame
  // refuses it.
  const hers = {
    frame_id: 851,
    beneficiary_user_id: ZOE,
    blue_filter_selected: false,
    prescription_id: recent,
  }
  // The second order is the point: an adult would now be refused, but a child's verdict never
  // looks at earlier pairs.
  for (const pupillary_distance of [52, 53])
    expect(await order(CAMILLE, { ...hers, pupillary_distance })).toMatchObject({ first_name: 'Zoé' })
})

test('glasses come back while they are delivered and not invoiced', async () => {
  const update = (id: number, body: object, memberId = CAMILLE) =>
    send(memberId, `PATCH /eyewear/orders/${id}`, body)
  const reason = { return_reason: 'bad_fit' }

  // Three orders, three reasons: 8101 is delivered but invoiced, 8103 is still on its way, and
  // 8102 is Camille's, so even Julien of the same household is told that it doesn't exist.
  expect(await update(8101, reason)).toMatchObject({ kivodesc: 'ALREADY_INVOICED' })
  expect(await update(8103, reason)).toMatchObject({ kivodesc: 'NOT_DELIVERED' })
  expect(await update(8102, reason, JULIEN)).toMatchObject({ kivodesc: 'NOT_FOUND' })
  // Feedback has to come before the return, for a returned order no longer takes any.
  expect(await update(8102, { feedback: 'Solides', rating: 5 })).toMatchObject({
    status: 'delivered',
    testimonial: { rating: 5, feedback: 'Solides' },
  })
  // The answer to the first may be lost.
  for (const _ of [1, 2]) expect(await update(8102, reason)).toMatchObject({ status: 'returned' })
})
