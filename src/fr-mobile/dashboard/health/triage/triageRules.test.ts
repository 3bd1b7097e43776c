import type { TriageModality } from '@/shared/clinic/TriageItem'
import type { FrT } from '../../../typed'
import { getItemsForTriage } from '../../help/professionals/topics'
import { destinationOf } from './destinations'
import { therapistPair } from './therapistPair'

const t = ((key: string) => key) as FrT
const items = getItemsForTriage(t)
const topic = (key: string) => items.find((item) => item.key === key)!

test.each<[string, TriageModality[] | undefined, string | undefined]>([
  ['general_medicine', undefined, 'TriageMedicalConversationModality'],
  ['general_medicine', ['chat', 'therapy'], 'MedicalConversation'],
  ['general_medicine', ['video'], 'Telemedicine'],
  ['nutrition', ['video'], undefined],
  ['sleep', ['therapy'], 'BookingEntrypoint'],
  ['prescription', ['chat'], 'TriageMedicalConversationPrescription'],
])('%s, restricted to %j, leads to %s', (key, modalities, name) => {
  expect(destinationOf(topic(key), { modalities }, t)?.name).toBe(name)
})

test('a conversation opens on its goals or on an intro, never both, and keeps the prepared message', () => {
  const opening = (suggestedGoals = topic('nutrition').suggestedGoals) =>
    destinationOf({ ...topic('nutrition'), suggestedGoals }, { defaultMessage: 'Hi' }, t)?.params
  const common = { specialty: 'dietetics', topic: 'nutrition', defaultMessage: 'Hi' }
  expect(opening()).toEqual({ ...common, suggestedGoals: topic('nutrition').suggestedGoals })
  expect(opening([])).toEqual({ ...common, customIntro: expect.objectContaining({ visual: 'Carrot' }) })
})

test.each([
  [['male 1', 'female 1'], { front: 'female 1', back: 'male 1' }],
  [['female 1', 'female 2', 'female 3'], { front: 'female 1', back: 'female 2' }],
  [['male 1', 'male 2'], { front: 'male 2', back: 'male 1' }],
  [['M 1', 'F 1'], { front: 'F 1', back: 'M 1' }],
  [['female 1'], undefined],
])('of the therapists %j the card shows %j', (portraits, pair) => {
  const therapists = portraits.map((url) => ({ gender: url.split(' ')[0], datoAvatar: { url } }))
  expect(therapistPair([{ gender: 'male', datoAvatar: null }, ...therapists])).toEqual(pair)
})
