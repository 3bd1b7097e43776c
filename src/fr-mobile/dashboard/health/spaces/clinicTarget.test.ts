/*
 * Checks which screen a question to the clinic opens, and with which params, for each kind of
 * opening that a space can hold.
 */
import type { ConversationOpening } from '@/features/spaces/SpacesContext'
import type { FrT } from '../../../typed'
import { getItemsForTriage } from '../../help/professionals/topics'
import { clinicTarget } from './clinicTarget'

/**
 * Returns the key as its own translation, so no case depends on wording.
 */
const t = ((key: string) => key) as FrT

// Unknown keys are dropped before topics are counted: 'gone' with 'nutrition' leaves one topic,
// which leads straight to a dietetics conversation.
test.each<[ConversationOpening, string, object]>([
  [{}, 'MedicalConversation', { specialty: 'general_medicine' }],
  [
    { specialty: 'psychology', topic: 'sleep' },
    'MedicalConversation',
    { specialty: 'psychology', topic: 'sleep' },
  ],
  [{ specialty: 'astrology', topic: 'stars' }, 'MedicalConversation', { specialty: 'general_medicine' }],
  [{ specialty: 'psychology', triageItemKeys: ['gone'] }, 'MedicalConversation', { specialty: 'psychology' }],
  [{ triageItemKeys: ['gone', 'nutrition'] }, 'MedicalConversation', { specialty: 'dietetics' }],
  [{ triageItemKeys: ['sleep'] }, 'TriageMedicalConversationModality', { triageItemKey: 'sleep' }],
  [{ triageItemKeys: ['sleep', 'nutrition'] }, 'MedicalChat', { triageItemKeys: ['sleep', 'nutrition'] }],
])('%j leads to %s', (opening, name, params) => {
  // The message joins every opening, because each route must carry it along.
  const target = clinicTarget({ ...opening, defaultMessage: 'Hi' }, getItemsForTriage(t), t)
  expect(target).toMatchObject({ name, params: { ...params, defaultMessage: 'Hi' } })
})
