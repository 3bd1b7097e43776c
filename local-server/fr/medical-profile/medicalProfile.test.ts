import { createServer } from '../../server'
import { frMembers } from '../members'

function open(id: number, hasGivenConsentForPrevention: boolean) {
  const server = createServer()
  const member = server.world.state(frMembers).byId(id)!
  member.user.hasGivenConsentForPrevention = hasGivenConsentForPrevention
  const { token } = server.world.openSession(server.world.accounts.find((account) => account.id === id)!)
  const send = async (path: string, body?: object) => {
    const method = body ? 'POST' : 'GET'
    const headers = { Authorization: `Bearer ${token}` }
    const response = await server.fetch(
      new Request(`http://local/api${path}`, { method, headers, body: JSON.stringify(body) }),
    )
    return { status: response.status, json: response.status === 204 ? undefined : await response.json() }
  }
  return {
    submit: async (values: object, source = 'lifestyle_screening_survey') =>
      (
        await send('/medical_profile/medical_traits', {
          source_type: source,
          traits_with_properties: Object.entries(values).map(([trait, value]) => ({
            trait,
            properties: { value },
          })),
        })
      ).status,
    answers: async () => (await send('/medical_profile/collected_traits')).json.length,
    cards: async () => {
      const { json } = await send('/for-you/cards?show_all=false')
      return json.map(({ card_style, meta }: { card_style: string; meta: object }) => [card_style, meta])
    },
  }
}

test.each([
  ['an answer', true, { sleep_quality: 'bad', glasses: false, sleep_score: 33 }, 204],
  ['an unknown trait', true, { sleep_qualitty: 'bad' }, 400],
  ['an unknown value', true, { sleep_quality: 'awful' }, 400],
  ['a score out of range', true, { sleep_score: 133 }, 400],
  ['no consent', false, { sleep_quality: 'bad' }, 403],
])('of the lifestyle screening: %s', async (_, hasConsented, values, status) => {
  expect(await open(140, hasConsented).submit(values)).toBe(status)
})

test('the eye test needs no consent, and stores only its own answers', async () => {
  const { submit, answers } = open(101, false)
  const store = (values: object) => submit(values, 'eyecare_acuity_survey')
  expect(await store({ glasses: true, family_diabetes: false })).toBe(204)
  expect(await store({ sleep_quality: 'bad' })).toBe(400)
  expect(await store({ diabetes: 'yes' })).toBe(400)
  expect(await answers()).toBe(2)
})

test('the card that invites to the screening gives way to what that recommends', async () => {
  const { submit, cards } = open(140, true)
  expect((await cards())[0][0]).toBe('prevention_assessment')
  await submit({
    prevention_assessment_recommendation_space: 'baby',
    prevention_assessment_recommendation_is_program: false,
    prevention_assessment_recommendation_concern: 'diet',
  })
  await submit({
    prevention_assessment_recommendation_space: 'mind',
    prevention_assessment_recommendation_is_program: false,
  })
  const expected = {
    recommendation_space: 'mind',
    recommendation_program: false,
    recommendation_concern: null,
  }
  expect((await cards())[0]).toEqual(['prevention_assessment_recommendation', expected])
})
